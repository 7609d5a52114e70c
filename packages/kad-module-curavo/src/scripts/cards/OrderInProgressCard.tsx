import type { OrderInProgress } from 'kad-contracts/pharmacy';
import { theme } from 'kad-ui-library';
import { View } from 'react-native';
import { ScriptTracker } from '../../tracking/ScriptTracker';

interface OrderInProgressCardProps {
  order: OrderInProgress;
  onViewScript: (scriptId: string) => void;
  onViewOrderDetails: (orderGroupId: string) => void;
}

export function OrderInProgressCard({ order, onViewScript, onViewOrderDetails }: OrderInProgressCardProps) {
  const testID = `order-in-progress-${order.orderGroupID}`;
  return (
    <View testID={testID}>
      <ScriptTracker
        testID={`${testID}-header`}
        title={order.scriptStatusTitle}
        patient={order.patient}
        onGoToScriptDetails={() => onViewScript(order.scriptID)}
        primaryButton={{ variant: 'view-order-details', onPress: () => onViewOrderDetails(order.orderGroupID) }}
        backgroundColor={theme.colors.skyLighter}
        padding={12}
      />
    </View>
  );
}
