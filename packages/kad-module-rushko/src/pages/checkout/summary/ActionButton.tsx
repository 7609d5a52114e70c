import { generateTestId } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { OrderSummaryScreenState } from '../../../customer/orders/constants';
import { getActionButtonText } from '../rules/screenState';

const { colors } = theme;

const SPOKEN_ENDINGS: Partial<Record<OrderSummaryScreenState, string>> = {
  ChooseATimeSlotSixtyMin: ' for 60-minute Delivery',
  ChooseATimeSlotOneDay: ' for Hyper Delivery',
};

interface ActionButtonProps {
  orderSummaryScreenState: OrderSummaryScreenState;
  disabled?: boolean;
  handleActionButtonPressed: () => void;
}

/** Leads to the next step of a checkout. The one that pays has a colour of its own. */
export function ActionButton({
  orderSummaryScreenState: step,
  disabled,
  handleActionButtonPressed,
}: ActionButtonProps) {
  const title = getActionButtonText(step);
  return (
    <View style={styles.bar}>
      <Button
        testID={generateTestId('order-summary-make-payment-btn')}
        title={title}
        accessibilityLabel={title + (SPOKEN_ENDINGS[step] ?? '')}
        width="100%"
        fontSize={16}
        fontFamily={Fonts.OpenSansBold700}
        borderRadius={theme.borderRadius}
        titleColor={colors.white}
        buttonColor={step === OrderSummaryScreenState.MakePayment ? colors.raDerizuFauxSalmon : colors.brindleTeal}
        disabled={disabled}
        onPress={() => handleActionButtonPressed()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    padding: theme.padding,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
    boxShadow: '0 -4px 12px rgba(22, 28, 35, 0.12)',
  },
});
