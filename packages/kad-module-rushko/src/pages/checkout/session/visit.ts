import type { PreOrderResult } from 'kad-contracts/checkout';
import type { ContactDetails } from 'kad-contracts/orders';
import type { DriverTipAmounts } from 'kad-contracts/payments';
import { createObservable } from 'kad-engine/slices';
import type { Tips } from '../../../customer/cart/rules/cartsInfo';
import type { CartState, Carts } from '../../../customer/cart/slice';
import type { serviceOptionId } from '../../../serviceOptions';
import { selectUserContactDetails } from '../../../session/selectors';
import { deliveryState } from '../../../store';

type CheckoutBasket = Carts & Pick<CartState, 'checkoutServiceOption' | 'selectedPaymentMethod'>;

/** A pre-order's answer, and the tip that its totals include. */
export type Quote = PreOrderResult & { tipTotal: number };

export interface CheckoutVisitState {
  /** Only while it is "idle" may the order change or be sent. "unauthorised": it exists, and has yet to be paid. */
  phase: 'idle' | 'placing' | 'unauthorised' | 'ordered';
  deliveryAddressConfirmed: boolean;
  contactDetails?: ContactDetails;
  driverTipAmounts?: DriverTipAmounts;
  tips: Tips;
  notes: Partial<Record<serviceOptionId, string>>;
  hasChosenSixtyMinSlot: boolean;
  cvv: string;
  quote?: Quote;
  isOutOfStock: boolean;
  /** The first payment flow: the order that waits for its authorisation. */
  unauthorisedOrderId?: string;
  /** Stays on the screen while the payment runs, when the store's carts are empty already. */
  orderedBasket?: CheckoutBasket;
}

export type CheckoutVisit = ReturnType<typeof createCheckoutVisit>;

/**
 * What the customer enters during one visit of the Order Summary. Not a slice, because the CVV must stay out of the
 * store; not component state, because an order that is under way reads it after every await and outlives the screen.
 */
export function createCheckoutVisit() {
  const visit = createObservable<CheckoutVisitState>({
    phase: 'idle',
    deliveryAddressConfirmed: false,
    contactDetails: selectUserContactDetails(deliveryState()) ?? undefined,
    tips: {},
    notes: {},
    hasChosenSixtyMinSlot: false,
    cvv: '',
    isOutOfStock: false,
  });
  return { ...visit, set: (changes: Partial<CheckoutVisitState>) => visit.set({ ...visit.get(), ...changes }) };
}
