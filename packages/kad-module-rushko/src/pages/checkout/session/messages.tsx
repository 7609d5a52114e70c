import type { DiscountCodeError } from 'kad-contracts/checkout';
import { ask, showToast, ToastyType } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { View } from 'react-native';
import { DriverTipIcon } from '../../../icons/checkoutIcons';
import { serviceOptionId } from '../../../serviceOptions';

const { colors } = theme;

/** The order service's refusals that have words of their own. */
const ERROR_MESSAGES = {
  'delivery-slot-expired': 'The delivery slot you selected is no longer available. Please choose another timeslot.',
};

export const ERROR_MESSAGE_KEYS = { slotExpired: 'delivery-slot-expired' } as const;

const PREORDER_DISCOUNT_CODE_ERROR_TITLE = 'Could not apply promo code';
const PREORDER_DISCOUNT_CODE_ERROR_MESSAGE = "We couldn't apply this code. Please check and try again.";
const PREORDER_DISCOUNT_CODE_ERROR_ACTION_TEXT = 'Got it';

const tellSomethingChanged = (message: string, signal?: AbortSignal) =>
  ask({ title: 'Something has changed', message, primary: ['Got It'], primaryButtonColor: colors.brindleTeal, signal });

export const tellToTryAgain = () => tellSomethingChanged('Please try again.');

export const tellBasketChanged = () => tellSomethingChanged('Please check your basket.');

export const tellAmountChanged = () => tellSomethingChanged('The amount to pay has changed.');

let slotNotice: AbortController | undefined;

/** Each new price finds it out again, and so does the order: the newest notice replaces the last. */
export function tellSlotExpired() {
  slotNotice?.abort();
  slotNotice = new AbortController();
  tellSomethingChanged(ERROR_MESSAGES[ERROR_MESSAGE_KEYS.slotExpired], slotNotice.signal);
}

export function tellCartNotValidated(option: serviceOptionId) {
  const name = option === serviceOptionId.SixtyMinute ? '60 minute' : 'One Day';
  showToast({
    type: ToastyType.Error,
    message: `Failed to validate your ${name} cart. Please try again in a few minutes.`,
  });
}

export const tellPaymentNotConfirmed = () =>
  showToast({
    type: ToastyType.Error,
    message: "We couldn't confirm your payment. Please try again.",
    toastyTimer: 5000,
  });

export const showDiscountCodeErrorUI = ({ errorHeading, errorMessage }: DiscountCodeError = {}) =>
  ask({
    title: errorHeading || PREORDER_DISCOUNT_CODE_ERROR_TITLE,
    message: errorMessage || PREORDER_DISCOUNT_CODE_ERROR_MESSAGE,
    primary: [PREORDER_DISCOUNT_CODE_ERROR_ACTION_TEXT],
    primaryButtonColor: colors.brindleTeal,
  });

/** The service has said nothing about the code: it may well be a good one. */
export const tellCodeUnchecked = () =>
  showDiscountCodeErrorUI({ errorMessage: "We couldn't check this code. Please try again in a few moments." });

export const tellCodeApplied = () =>
  showToast({ type: ToastyType.Success, message: 'Promo code successfully applied', hasDismissButton: true });

export const tellTipChanged = (amount: number) =>
  showToast({
    type: ToastyType.Info,
    message: `Your tip amount has been ${amount ? 'updated' : 'removed'}`,
    hasDismissButton: true,
    customIcon: (
      <View style={{ marginRight: 10 }}>
        <DriverTipIcon size={18} />
      </View>
    ),
  });

export const showCvvReminderModal = (answers: { stopReminding(): void; keepReminding(): void }) =>
  ask({
    message: (
      <CustomText
        value="You can now place your order without re-entering your CVV."
        fontFamily={Fonts.OpenSansBold700}
        fontSize={18}
        textAlign="center"
      />
    ),
    dismissable: false,
    primary: ["OK, next time don't remind me", answers.stopReminding],
    primaryButtonColor: colors.raDerizuFauxSalmon,
    secondary: ['Keep reminding me', answers.keepReminding],
  });
