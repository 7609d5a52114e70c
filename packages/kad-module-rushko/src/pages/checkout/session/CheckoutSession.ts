import type { DeliverySlot } from 'kad-contracts/capacity';
import { safeNavigate, withLoader } from 'kad-engine';
import { reportFailure } from '../../../api/reportFailure';
import { getConfirmedCarts, overwriteCart } from '../../../customer/cart/confirmedCarts';
import { chooseTip, NO_TIP, removeZeroTip } from '../../../customer/orders/rules/tips';
import { fetchDriverTipAmounts } from '../../../customer/payments/api';
import { setDoNotShowCVV } from '../../../customer/profile/useCustomerSettings';
import { serviceOptionId } from '../../../serviceOptions';
import { getIsAuthenticated } from '../../../session/signedIn';
import type { Product } from '../../../shop/catalogue/product';
import { keepInCart } from '../../../shop/slots/DeliverySlotModal';
import { deliveryState } from '../../../store';
import { updateDeliveryInstruction } from '../../addresses/deliveryAddress';
import type { initiateFallbackCountdown } from '../../paying/flow/fallbackCountdown';
import { showCvvReminderModal, tellTipChanged, tellToTryAgain } from './messages';
import { OrderPlacement } from './OrderPlacement';
import { Pricing } from './Pricing';
import { createCheckoutVisit } from './visit';

/** All that the customer can do during one visit of the Order Summary. */
export class CheckoutSession {
  readonly visit = createCheckoutVisit();
  readonly pricing = new Pricing(this.visit);

  /** Every visit asks for the slots again. `loadMore` runs under the same loader. */
  async open(loadMore: () => Promise<unknown>) {
    const { contactDetails } = this.visit.get();
    const carts = getConfirmedCarts();
    for (const cart of carts) {
      overwriteCart({ ...cart, deliverySlot: {}, contactDetails: cart.contactDetails ?? contactDetails });
    }
    this.visit.set({
      notes: Object.fromEntries(carts.map((cart) => [cart.serviceOptionId, cart.deliveryInstructions])),
    });
    await withLoader(() => Promise.all([this.loadTipAmounts(), this.pricing.run(), loadMore()]));
  }

  /** From the bank's page there is no way back to an order that has been placed. */
  onFocus() {
    if (this.visit.get().phase === 'ordered') safeNavigate('kad-module-rushko-Home');
    else if (this.visit.get().phase === 'idle') this.visit.set({ cvv: '' });
  }

  /** For a visit whose first pre-order has failed. */
  async retryPricing(): Promise<boolean> {
    const [isPriced] = await withLoader(() => Promise.all([this.pricing.run(), this.loadTipAmounts()]));
    if (!isPriced && getIsAuthenticated()) tellToTryAgain();
    return isPriced;
  }

  chooseSlot(serviceOption: serviceOptionId, slot: DeliverySlot, immediateDeliveryIsSelected: boolean) {
    if (serviceOption === serviceOptionId.SixtyMinute) this.visit.set({ hasChosenSixtyMinSlot: true });
    keepInCart(slot, { serviceOption, immediateDeliveryIsSelected });
  }

  chooseTip(amount: number, option: serviceOptionId) {
    const { phase, tips, driverTipAmounts } = this.visit.get();
    if (phase !== 'idle') return;
    const tip = chooseTip(tips[option] ?? NO_TIP, amount, driverTipAmounts?.driverTipAmounts);
    this.visit.set({ tips: { ...tips, [option]: tip } });
    tellTipChanged(tip.amount);
    this.pricing.runIfChanged();
  }

  writeNote(note: string, option: serviceOptionId) {
    updateDeliveryInstruction(note, option);
    this.visit.set({ notes: { ...this.visit.get().notes, [option]: note } });
  }

  changeContactNumber(phoneNumber: string) {
    this.visit.set({ contactDetails: { ...this.visit.get().contactDetails, phoneNumber } });
  }

  /** Whoever has typed a CVV is first asked whether to be prompted for it next time. */
  makePayment(products: Product[], startCountdown: typeof initiateFallbackCountdown) {
    const place = () => new OrderPlacement(this.visit, this.pricing, products, startCountdown).run();
    const { phase, cvv } = this.visit.get();
    if (phase === 'idle' && cvv && !deliveryState().user.user?.dontPopUpCVV) {
      showCvvReminderModal({ stopReminding: () => withLoader(setDoNotShowCVV).then(place), keepReminding: place });
    } else place();
  }

  private async loadTipAmounts() {
    if (this.visit.get().driverTipAmounts) return;
    const response = await fetchDriverTipAmounts();
    reportFailure(response, 'Failed to load the tip amounts');
    if (response.ok) this.visit.set({ driverTipAmounts: removeZeroTip(response.result) });
  }
}
