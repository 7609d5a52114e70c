import type { IssuePhoto } from 'kad-contracts/claims';
import type { OrderGroup } from 'kad-contracts/orders';
import { connectToBackend } from 'kad-engine/testing';
import { claimsService } from 'local-backend/src/claims/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { orderingServices } from 'local-backend/src/orderingServices';
import { returnsService } from 'local-backend/src/returns/service';
import { testDeliveryWrites } from '../../api/testing';
import { createDeliveryStore } from '../../testing';
import * as api from './api';

type Backend = ReturnType<typeof connectToBackend>;

interface Account {
  claims: { kind: string; amount: number; photos: number }[];
  wallet: { balanceAmount: number };
}

const HAKE = 'Blue Heron Hake Fillets 600 g';
const TEAPOT = 'Homely Glass Teapot 1 L';
const services = [...orderingServices, returnsService, claimsService];

async function delivered(backend: Backend, name: string) {
  const order = { mobile: '+27820000001', lines: [{ name, quantity: 2 }], minutesAgo: 10 };
  const { orders } = await backend.steer<OrderGroup>('POST', '/local/delivered', order);
  const [{ id: orderId = '', orderItems = [] } = {}] = orders ?? [];
  return { orderId, orderItemId: orderItems[0]?.id ?? '' };
}

const held = ({ claims, wallet }: Account) => [
  ...claims.map(({ kind, photos }) => [kind, photos]),
  wallet.balanceAmount,
];

async function damagedTeapot(backend: Backend) {
  const { orderId, orderItemId } = await delivered(backend, TEAPOT);
  return { orderId, issues: [{ orderItemId, issueId: 'issue-delivery-fee', quantity: 1 }] };
}

testDeliveryWrites(api, services, {
  submitCreditRequest: {
    async args(backend) {
      const { orderId, orderItemId } = await delivered(backend, HAKE);
      const photo: IssuePhoto = {
        orderItemId,
        subOrderId: orderItemId,
        image: btoa('\xff\xd8\xff'),
        fileType: 'image/jpeg',
      };
      return { orderId, photos: [photo], issues: [{ orderItemId, issueId: 'issue-missing', quantity: 1 }] };
    },
    held,
    becomes: [['credit', 1], 8999],
    paysOut: true,
  },
  claimDamagedItem: {
    args: damagedTeapot,
    held,
    becomes: [['damaged', 0], 3500],
  },
  submitCreditRequestUserfeedback: {
    async args(backend) {
      const { orderId, orderItemId } = await delivered(backend, HAKE);
      return { orderId, issues: [{ orderItemId, customerFeedback: 'Past its date' }] };
    },
    held: ({ claims }: Account) => claims.at(-1)?.kind,
    becomes: 'feedback',
  },
  setOrderToDeliveryNotReceived: {
    args: async (backend) => (await delivered(backend, HAKE)).orderId,
    held: ({ claims }: Account) => claims.map(({ kind }) => kind),
    becomes: ['not-received'],
  },
});

test('a refused claim for a damaged item is not told as the credit that another phone has had', async () => {
  const shop = backendInProcess(...services);
  createDeliveryStore();
  const backend = connectToBackend(shop);
  await backend.signIn('+27820000001');
  const claim = await damagedTeapot(backend);
  await api.claimDamagedItem(claim);

  await backend.steer('POST', '/local/claims', { mobile: '+27820000001', allowed: false });
  expect(await api.claimDamagedItem(claim)).toMatchObject({ state: 'refused', error: { status: 409 } });
  await shop.close();
});
