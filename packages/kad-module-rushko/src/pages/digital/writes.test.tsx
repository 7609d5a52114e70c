/*
 * Checks the api's writes for digital purchases and recipients against a local backend. In the
 * table at the end, `args` prepares what a write needs and returns its arguments, `held` picks a
 * value from the account, and `becomes` is the value expected there. The helpers build on one
 * another: `attempt` composes a purchase request, `bought` sends it, and `deliveredVoucher` moves
 * that order on to completed.
 */
import type { DigitalSubOrder } from 'kad-contracts/digital';
import type { SavedRecipient } from 'kad-contracts/recipients';
import { DIGITAL_STORE_ID } from 'local-backend/src/catalogue/stores';
import { digitalService } from 'local-backend/src/digital/service';
import { orderingServices } from 'local-backend/src/orderingServices';
import { testDeliveryWrites } from '../../api/testing';
import { loadPaymentCards } from '../../customer/payments/methods';
import * as api from './api';

interface Account {
  digitalOrders: DigitalSubOrder[];
  recipients: SavedRecipient[];
  documents: { email: string }[];
}
/**
 * `Answer` is only the caller's claim about the response; the type isn't checked at run time.
 */
interface Backend {
  steer<Answer>(method: string, path: string, body?: object): Promise<Answer>;
}

/**
 * Finds the card by the last digits of its masked number and the product by its exact name, so
 * both have to match the backend's sample data. `as const` keeps the channel a literal type
 * instead of a plain string.
 */
async function attempt(backend: Backend, card: string) {
  const products = await backend.steer<{ id: string; name: string }[]>('GET', '/local/products');
  const { result: cards } = await loadPaymentCards();
  const token = cards?.find(({ maskedCardNumber }) => maskedCardNumber?.endsWith(card))?.token ?? '';
  const productId = products.find(({ name }) => name === 'Pixel Pier Gift Voucher R50')?.id ?? '';
  return {
    request: {
      productId,
      storeId: DIGITAL_STORE_ID,
      addressId: '',
      selectedPaymentMethod: { channel: 'ecentricCard', ecentricCard: { token, cvv: '123' } } as const,
    },
  };
}

/**
 * Moves the backend's clock on by a second after the purchase. The id is returned only for an
 * outcome that is done; otherwise the result is an empty string.
 */
async function bought(backend: Backend, card: string) {
  const outcome = await api.makePurchase(await attempt(backend, card));
  await backend.steer('POST', '/local/clock', { advanceMs: 1000 });
  return (outcome !== 'signed out' && outcome.state === 'done' && outcome.result.digitalSubOrderId) || '';
}

/**
 * Takes the second recipient, because the account already starts with one. `names` skips that
 * first one for the same reason.
 */
async function savedRecipient() {
  await api.createRecipient({ name: 'Gogo', mobile: '+27835550199' });
  const { result } = await api.listRecipients({ page: 1, size: 15 });
  return result?.recipients?.[1]?.id ?? '';
}

async function deliveredVoucher(backend: Backend) {
  const id = await bought(backend, '6789');
  await backend.steer('POST', '/local/advance', { mobile: '+27820000001', what: 'digital', to: 'Completed' });
  return { id, email: 'naledi@example.com' };
}

const names = ({ recipients }: Account) => recipients.slice(1).map(({ name }) => name);
const mails = ({ documents }: Account) => documents.length > 0;

testDeliveryWrites(api, [...orderingServices, digitalService], {
  makePurchase: {
    args: (backend) => attempt(backend, '6789'),
    held: ({ digitalOrders }: Account) => digitalOrders.length,
    becomes: 1,
  },
  retryDigitalPurchase: {
    // Buys with one card and retries with another; the second `attempt` serves only for its
    // payment method.
    args: async (backend) => ({
      id: await bought(backend, '0002'),
      selectedPaymentMethod: (await attempt(backend, '6789')).request.selectedPaymentMethod,
    }),
    // The expected list has a single status, so the retry has to reuse the existing order: a
    // second order would add a second entry.
    held: ({ digitalOrders }: Account) => digitalOrders.map(({ paymentDetails }) => paymentDetails?.status),
    becomes: ['in-progress'],
  },
  requestDigitalInvoiceEmail: { args: deliveredVoucher, held: mails, becomes: true },
  downloadDigitalInvoice: { args: deliveredVoucher, held: mails, becomes: true },
  createRecipient: { args: () => ({ name: 'Gogo', mobile: '+27835550199' }), held: names, becomes: ['Gogo'] },
  updateRecipient: {
    // The mobile stays the same and only the name changes, which is what `names` can see.
    args: async () => ({ id: await savedRecipient(), data: { name: 'Granny', mobile: '+27835550199' } }),
    held: names,
    becomes: ['Granny'],
  },
  deleteRecipient: { args: savedRecipient, held: names, becomes: [] },
});
