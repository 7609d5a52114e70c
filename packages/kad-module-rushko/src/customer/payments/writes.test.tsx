import type { OrderGroup } from 'kad-contracts/orders';
import type { PaymentCard, WalletAccount } from 'kad-contracts/payments';
import type { PaidTier } from 'kad-contracts/plan';
import { bffService } from 'local-backend/src/bff/service';
import { orderingServices } from 'local-backend/src/orderingServices';
import { testDeliveryWrites } from '../../api/testing';
import { selectUserUuid } from '../../session/selectors';
import { deliveryState } from '../../store';
import * as api from './api';
import { loadPaymentCards } from './methods';

interface Account {
  cards: PaymentCard[];
  charges: object[];
  membership: PaidTier;
  orderGroups: OrderGroup[];
  wallet: WalletAccount;
}
interface Backend {
  steer<Answer>(method: string, path: string, body?: object): Promise<Answer>;
}

/** She has every kind of card and credit, and a plan. */
const REGULAR = '+27820000007';
const clientDetails = { ipAddress: '' };
const BREAD = 'Highveld Mill White Bread 700 g';

async function tokenOf(digits: string) {
  const { result: cards } = await loadPaymentCards();
  return cards?.find(({ maskedCardNumber }) => maskedCardNumber?.endsWith(digits))?.token ?? '';
}

async function order(backend: Backend, card: string) {
  const lines = [{ name: BREAD, quantity: 20 }];
  const { id, orders } = await backend.steer<OrderGroup>('POST', '/local/order', { mobile: REGULAR, lines, card });
  await backend.steer('POST', '/local/clock', { advanceMs: 1000 });
  return { orderGroupId: id, orderId: orders?.[0]?.id ?? '' };
}

async function declinedOrder(backend: Backend) {
  const { orderGroupId } = await order(backend, '0002');
  return { orderGroupId, cardToken: await tokenOf('6789'), cardSecurityCode: '123', amount: 0, clientDetails };
}

const endings = (cards: PaymentCard[]) => cards.map(({ maskedCardNumber }) => maskedCardNumber?.slice(-4));
const statusOf = ({ orderGroups }: Account) => orderGroups[0]?.orders?.[0]?.status?.code;

testDeliveryWrites(
  api,
  [bffService, ...orderingServices],
  {
    deletePaymentCard: {
      args: () => tokenOf('3220'),
      held: ({ cards }: Account) => endings(cards),
      becomes: ['6789', '0002', '1005', '4471', '8810'],
    },
    setDefaultPaymentCard: {
      args: () => tokenOf('3220'),
      held: ({ cards }: Account) => endings(cards.filter(({ isDefault }) => isDefault)),
      becomes: ['3220'],
    },
    initiatePayment: { args: declinedOrder, held: statusOf, becomes: 'payment-pending' },
    authorizePayment: {
      async args(backend) {
        const payment = await declinedOrder(backend);
        await api.initiatePayment(payment);
        return { id: payment.orderGroupId, cvv: '123' };
      },
      held: (account: Account) => [statusOf(account), account.charges.length],
      becomes: ['placed', 1],
    },
    retryOrderPaymentV2: {
      async args(backend) {
        const { orderGroupId, cardToken: token } = await declinedOrder(backend);
        return { orderGroupId, payment: { ecentricCardPayment: { token } } };
      },
      held: statusOf,
      becomes: 'payment-pending',
    },
    tipDriverV2: {
      // A lower tip is settled at once.
      async args(backend) {
        const { orderId } = await order(backend, '6789');
        await api.tipDriverV2({ orderId, amount: 3000 });
        await backend.steer('POST', '/local/clock', { advanceMs: 1000 });
        return { orderId, amount: 1000 };
      },
      held: ({ orderGroups }: Account) => orderGroups[0]?.orders?.[0]?.driverTip?.amount,
      becomes: 1000,
    },
    requestRefund: {
      args: async () => ({ cardToken: await tokenOf('6789'), cardSecurityCode: '', creditType: 'account-refund' }),
      held: ({ wallet }: Account) => wallet.balanceAmount,
      becomes: 0,
      paysOut: true,
    },
    requestRefundV2: {
      args: async () => ({
        userID: deliveryState().user.user?.identifier ?? '',
        source: { creditGroups: ['kudo-savings-plus'] },
        destination: { type: 'ecentric-card' as const, identifier: await tokenOf('6789') },
      }),
      held: ({ wallet }: Account) => wallet.transactionsKudoSavingsPlus.map(({ amount }) => amount),
      becomes: [9900, 9900],
      paysOut: true,
    },
    redeemPurselet: {
      args: () => selectUserUuid(deliveryState()),
      held: ({ wallet }: Account) => wallet.transactionsPurselet.length,
      becomes: 2,
    },
    changePaymentMethod: {
      async args() {
        const { uuid, identifier, email, mobile } = deliveryState().user.user ?? {};
        const paymentCardToken = `${identifier}/${await tokenOf('3220')}`;
        return {
          uid: uuid ?? '',
          billing: { email: email ?? '', mobileNumber: mobile ?? '', paymentCardToken },
          useBFF: true,
        };
      },
      held: ({ cards, membership }: Account) =>
        endings(cards.filter(({ token }) => membership.paymentMethod?.token?.endsWith(token))),
      becomes: ['3220'],
    },
  },
  { mobile: REGULAR },
);
