/*
 * Shows rows with facts of an order, two of them with a list of driver tips as their body. The
 * first tip list follows this page's state, so pressing an amount selects it. The second has a
 * fixed selection.
 */
import { EditIcon } from 'kad-ui-library';
import { useState } from 'react';
import { View } from 'react-native';
import { OrderInfoSection } from '../../../packages/kad-module-rushko/src/pages/orders/ui/OrderInfoSection';
import { TipAmountList } from '../../../packages/kad-module-rushko/src/pages/orders/ui/TipAmountList';
import { Group } from '../Group';

/**
 * The selected tip uses the same scale as these amounts: 2000 at the start is one of them, whereas
 * the 1550 of the second list is not, which is why that list also gets showCustomTipAmount.
 */
const offer = { amountFactor: 100, driverTipAmounts: [1000, 2000, 3000, 5000] };
/**
 * Shared by the pressable rows. The last row takes just the icon from it, and so has no press
 * handler.
 */
const row = { leftIcon: <EditIcon />, onPress: () => {} };

export function OrderRowsPage() {
  const [tip, setTip] = useState(2000);
  // Both lists report to setTip, so a press in the second one moves the selection of the first.
  const tips = { driverTipAmounts: offer, serviceOption: 'sixty-min-delivery', onTipAmountPressed: setTip } as const;
  return (
    <Group title="Facts of an order">
      <View style={{ marginHorizontal: -16 }}>
        <OrderInfoSection
          {...row}
          headerText="Update delivery note"
          bodyText="Please ring twice and wait at the blue gate"
        />
        <OrderInfoSection
          {...row}
          headerText="View or change your delivery time"
          bodyText="Choose Timeslot"
          showButtonBackground
          hasVerticalPadding
        />
        <OrderInfoSection
          {...row}
          bodyText="Add Driver Tip"
          hideRightIcon
          sectionBodyComponent={<TipAmountList {...tips} selectedTipAmount={tip} />}
        />
        <OrderInfoSection
          {...row}
          bodyText="Change Driver Tip"
          hideRightIcon
          sectionBodyComponent={<TipAmountList {...tips} selectedTipAmount={1550} showCustomTipAmount />}
        />
        <OrderInfoSection leftIcon={row.leftIcon} headerText="Driver tip" bodyText="Tip Cancelled" hideRightIcon />
      </View>
    </Group>
  );
}
