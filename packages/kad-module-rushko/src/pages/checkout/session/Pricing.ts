import type { DiscountCodeError, PreOrderRequest, PreOrderResult } from 'kad-contracts/checkout';
import {
  type APIResponse,
  captureException,
  handleApiError,
  handleApiSuccess,
  isRequestCanceled,
  loadPaidTier,
  showFailure,
  type WriteOutcome,
  withLoader,
} from 'kad-engine';
import { getStoreContexts } from '../../../customer/cart/confirmedCarts';
import { kudoSavingsPlusStatus } from '../../../customer/cart/freeDelivery';
import {
  contentsOf,
  getCartInfo,
  getCheckoutCarts,
  getTipTotal,
  hasInvalidCartSlots,
} from '../../../customer/cart/rules/cartsInfo';
import { applyPromoCode, preOrder } from '../../../customer/orders/checkoutApi';
import { loadPaymentCards } from '../../../customer/payments/methods';
import { serviceOptionId } from '../../../serviceOptions';
import { selectDeliveryAddressId } from '../../../session/selectors';
import { type DeliveryState, deliveryActions, deliveryState } from '../../../store';
import { updateDeliveryInstruction } from '../../addresses/deliveryAddress';
import { chooseOfferedMethod, chooseSavedCard, isSecondPaymentFlow, updateCvvRule } from '../../paying/paymentMethod';
import { showDiscountCodeErrorUI, tellCodeApplied, tellCodeUnchecked, tellSlotExpired } from './messages';
import type { CheckoutVisit } from './visit';

/** Changes with all that the price depends on, the tips apart. */
export const selectPricedContents = (delivery: DeliveryState) =>
  [selectDeliveryAddressId(delivery), ...getCheckoutCarts(delivery.cart).map(contentsOf)].join('|');

/** Keeps the visit's quote (totals, slots, fees) and payment method in step with the order. The newest run wins. */
export class Pricing {
  private newestRun = 0;
  private running: Promise<unknown> = Promise.resolve();
  private asked?: { contents: string; tipTotal: number };
  private cvvCheckedToken?: string;
  /** False from the start of a run until its answer is the quote. */
  isQuoteCurrent = false;

  constructor(private readonly visit: CheckoutVisit) {}

  /** Resolves to whether the quote is the current one afterwards. */
  run(discountCode?: string): Promise<boolean> {
    const run = this.price(discountCode).then(() => this.isQuoteCurrent);
    this.running = run;
    return run;
  }

  /** A tip is priced in the background; other products or another address under the loader. */
  async runIfChanged() {
    const { phase, tips, notes } = this.visit.get();
    if (phase !== 'idle' || !this.asked) return;
    if (this.asked.contents !== selectPricedContents(deliveryState())) {
      // Carts that have moved to another address come without their notes.
      for (const { serviceOptionId: option } of getCheckoutCarts(deliveryState().cart)) {
        if (notes[option]) updateDeliveryInstruction(notes[option], option);
      }
      await withLoader(() => this.run());
    } else if (this.asked.tipTotal !== getTipTotal(deliveryState().cart, tips)) await this.run();
  }

  async applyDiscountCode(code: string) {
    await withLoader(async () => {
      await this.settled();
      await this.run(code);
    });
  }

  /** For a card that the customer has just chosen. */
  checkSelectedCard() {
    const token = deliveryState().cart.selectedPaymentMethod?.options?.token;
    if (!isSecondPaymentFlow() && token !== this.cvvCheckedToken) {
      this.running = Promise.all([this.running, this.checkCvv()]);
    }
  }

  async settled() {
    let awaited: Promise<unknown> | undefined;
    while (awaited !== this.running) {
      awaited = this.running;
      await awaited;
    }
  }

  private async price(discountCode?: string) {
    const { tips } = this.visit.get();
    const cartsInfo = getCartInfo(deliveryState().cart, tips);
    const tipTotal = getTipTotal(deliveryState().cart, tips);
    const run = ++this.newestRun;
    const wasCurrent = this.isQuoteCurrent;
    this.isQuoteCurrent = false;
    this.asked = { contents: selectPricedContents(deliveryState()), tipTotal };
    if (cartsInfo.length === 0) return;

    // A member would be charged for the deliveries.
    await loadPaidTier.ifMissing();
    const request = {
      cartsInfo,
      ksPlusMemberStatus: kudoSavingsPlusStatus(),
      storeContexts: getStoreContexts(),
    };
    const formerDiscount = this.visit.get().quote?.totals?.appliedDiscountCodesTotal ?? 0;
    const code = discountCode ? { discountCode, formerDiscount } : undefined;
    const { response, codeOutcome, chooseMethod } = await sendPreOrder(request, code);
    if (codeOutcome === 'signed out' || isRequestCanceled(response.error)) return;
    if (!response.ok) reportFailedPreOrder(response);

    const answer = response.result;
    const refusal = refusalIn(answer);
    if (refusal) showDiscountCodeErrorUI(refusal);
    else if (codeOutcome?.state === 'done') tellCodeApplied();
    else if (codeOutcome?.state === 'unknown' && codeOutcome.isMissing) tellCodeUnchecked();
    else if (codeOutcome?.state === 'unknown') showFailure(codeOutcome);
    else if (codeOutcome) showDiscountCodeErrorUI();
    if (run !== this.newestRun || !answer?.success) return;
    if (discountCode && refusal) {
      this.isQuoteCurrent = wasCurrent;
      return;
    }

    this.visit.set({ quote: { ...answer, tipTotal } });
    this.isQuoteCurrent = true;
    this.offerSlots(answer);
    await chooseMethod();
    if (!isSecondPaymentFlow()) await this.checkCvv();
  }

  /** The groceries come at once unless the customer has asked for another time. */
  private offerSlots({ deliverySlots }: PreOrderResult) {
    const carts = getCheckoutCarts(deliveryState().cart);
    const groceries = carts.find((cart) => cart.serviceOptionId === serviceOptionId.SixtyMinute);
    if (groceries && deliverySlots?.[groceries.id]?.allowASAPDelivery && !this.visit.get().hasChosenSixtyMinSlot) {
      deliveryActions().cart.updateSixtyMinCartDeliverySlot({ immediateDeliverySelected: true });
    }
    if (hasInvalidCartSlots(deliverySlots, carts)) tellSlotExpired();
  }

  private checkCvv() {
    const { quote, tips } = this.visit.get();
    this.cvvCheckedToken = deliveryState().cart.selectedPaymentMethod?.options?.token;
    return updateCvvRule(quote?.totals, getTipTotal(deliveryState().cart, tips));
  }
}

interface PreOrderAnswer {
  response: APIResponse<PreOrderResult>;
  codeOutcome?: WriteOutcome<PreOrderResult>;
}

/** In the first payment flow the cards come by a call of their own, and the pre-order counts only with them. */
async function sendPreOrder(request: PreOrderRequest, code?: PromoCode) {
  if (isSecondPaymentFlow()) {
    const answer = await priceCarts('v3', request, code);
    return { ...answer, chooseMethod: () => chooseOfferedMethod(answer.response.result?.payment ?? {}) };
  }
  const [answer, cards] = await Promise.all([priceCarts('v2', request, code), loadPaymentCards()]);
  const chooseMethod = () => chooseSavedCard(cards.result ?? []);
  return { ...answer, response: cards.ok ? answer.response : cards, chooseMethod };
}

type PromoCode = Pick<Parameters<typeof applyPromoCode>[0], 'discountCode' | 'formerDiscount'>;

async function priceCarts(version: 'v2' | 'v3', request: PreOrderRequest, code?: PromoCode): Promise<PreOrderAnswer> {
  if (!code) return { response: await preOrder(version, request) };
  const codeOutcome = await applyPromoCode({ version, request, ...code });
  const isDone = codeOutcome !== 'signed out' && codeOutcome.state === 'done';
  return { response: isDone ? handleApiSuccess(codeOutcome.result) : handleApiError(null), codeOutcome };
}

function refusalIn(answer: PreOrderResult | null): DiscountCodeError | undefined {
  const error = answer?.discountCodeError;
  return error?.errorHeading || error?.errorMessage ? error : undefined;
}

function reportFailedPreOrder({ error }: APIResponse) {
  captureException(new Error(`Pre-order API failed: ${error?.status ?? error?.code ?? error?.message ?? 'unknown'}`));
}
