import type { Order } from 'kad-contracts/orders';
import type { DriverTipAmounts } from 'kad-contracts/payments';
import { theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DisplayOptions } from '../../../customer/orders/constants';
import { isTooLateToRateAndTip } from '../../../customer/orders/rules/display';
import { DriverTipIcon } from '../../../icons/checkoutIcons';
import { CloseButtonIcon } from '../../../icons/kitIcons';
import type { serviceOptionId } from '../../../serviceOptions';
import { Tooltip } from '../../../ui/text/Tooltip';
import { OrderInfoSection } from '../ui/OrderInfoSection';
import { TipAmountList } from '../ui/TipAmountList';
import { determineHeaderText, formatDriverTipText, inWholeRands } from './tipTexts';

/** Amounts are in cents. */
interface DriverTipSectionProps {
  order: Order;
  isRated: boolean;
  driverTipAmounts: DriverTipAmounts;
  selectedTipAmount: number;
  customTipAmount: number;
  serviceOption: serviceOptionId;
  onDriverTipSectionPressed: () => void;
  onTipAmountPressed: (amount: number) => void;
  onCustomTipAmountPressed: () => void;
}

/** The tip's row: with chips until the driver can be rated, then the way to the rating, and at last only the amount. */
export function DriverTipSection({ order, isRated, onDriverTipSectionPressed, ...chips }: DriverTipSectionProps) {
  const [isHintDismissed, setIsHintDismissed] = useState(false);
  const { status, displayOptions, driverTip, actualDeliveryDate } = order;
  if (displayOptions?.tipDriver === DisplayOptions.DontShow) return null;

  const amount = driverTip?.amount ?? 0;
  const refunded = driverTip?.refundedAmount ?? 0;
  const tipText = formatDriverTipText(status?.code, amount + refunded, amount);
  const isDelivered = status?.code === 'delivered';
  const isSettled = isRated || (isDelivered && isTooLateToRateAndTip(actualDeliveryDate));

  if (displayOptions?.tipDriver !== DisplayOptions.ShowAndEdit || isSettled) {
    const refund = refunded ? `(${inWholeRands(refunded)})` : '';
    return (
      <OrderInfoSection
        headerText={`Driver Tip ${refund}`}
        bodyText={tipText}
        leftIcon={<DriverTipIcon />}
        hideRightIcon
      />
    );
  }

  const canRate = displayOptions.rateDriver === DisplayOptions.ShowAndEdit;
  return (
    <OrderInfoSection
      headerText={determineHeaderText(isDelivered, chips.selectedTipAmount, actualDeliveryDate)}
      bodyText={canRate ? tipText : undefined}
      leftIcon={<DriverTipIcon />}
      onPress={onDriverTipSectionPressed}
      sectionBodyComponent={!canRate && <TipAmountList {...chips} showCustomTipAmount />}
      hideTooltip={isHintDismissed || !isDelivered}
      tooltipComponent={
        <View style={styles.hint}>
          <Tooltip
            text={amount > 0 ? 'Remember to rate your driver' : 'Remember to rate and tip your driver'}
            rightIcon={<CloseButtonIcon size={36} color={theme.colors.white} />}
            onRightIconPress={() => setIsHintDismissed(true)}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: 8, marginRight: 8, marginBottom: -8 },
});
