import { ask, type WriteFailure, wasNotDone, writeFailureText } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet } from 'react-native';
import { resetToHome } from '../../navigation/resets';
import { getIsAuthenticated } from '../../session/signedIn';
import { deliveryState } from '../../store';

export function askAboutPriceChange(onViewChanges: () => void) {
  const canRevert = !deliveryState().deliveryAddress.isDeleted;
  ask({
    title: <CustomText value="Your order total will change" accessibilityRole="header" style={styles.title} />,
    message: (
      <CustomText
        value={`The change made to your delivery address will result in your order total changing.${canRevert ? ' To avoid this, you can revert to your previous address.' : ''}`}
        style={styles.body}
      />
    ),
    dismissable: false,
    primary: ['View changes', onViewChanges],
    secondary: canRevert ? ['Use Previous Address', resetToHome] : ['Cancel'],
  });
}

export function askAboutUnknownBasket({ onRetry, onChange }: Record<'onRetry' | 'onChange', () => void>) {
  if (!getIsAuthenticated()) return;
  ask({
    title: "We couldn't load your basket",
    message: 'Its total may change with your delivery address.',
    primary: ['Retry', onRetry],
    secondary: ['Change Address Anyway', onChange],
  });
}

/** What a sign-out has cut short is no failure to tell. */
export function showAddressFailure(title: string, message: string, buttonText = 'Okay') {
  if (getIsAuthenticated()) ask({ title, message, primary: [buttonText] });
}

export const showAddressNotChanged = (reason: string) =>
  showAddressFailure('Could not update address', reason, 'Got it');

export const showAddressNotSaved = (failure: WriteFailure) =>
  showAddressFailure(
    wasNotDone(failure) ? 'Could not update address' : 'Something went wrong',
    writeFailureText(failure, 'We could not update your address. Please try again.'),
  );

export const showAddressNotFound = () =>
  showAddressFailure('Something went wrong', "We couldn't find this address. Please try again.");

const styles = StyleSheet.create({
  title: {
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 18,
    lineHeight: 24,
    color: theme.colors.charcoalbase,
    textAlign: 'center',
  },
  body: { fontSize: 14, lineHeight: 20, color: theme.colors.charcoalDark, textAlign: 'center' },
});
