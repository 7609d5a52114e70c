import type { ReturnableOrder } from 'kad-contracts/returns';
import { CouldNotLoad, formatDateAs, generateTestId, type ScreenProps } from 'kad-engine';
import { Button, CustomText, ScrollViewWithFooter, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { goBackOrHome } from '../../../navigation/resets';
import { ServiceOptionIcon } from '../../../shop/slots/badges/ServiceOptionIcon';
import { StepFrame, stepStyles } from '../ui/StepFrame';
import { text } from '../ui/textStyles';
import { ReturnEligibilities } from './ReturnEligibilities';
import { useProductChoice } from './useProductChoice';

export function ReturnChooseProducts({ route, navigation }: ScreenProps<'kad-module-rushko-ReturnChooseProducts'>) {
  const { orders, hasFailed, reload, selection, toggle, goOn } = useProductChoice(route.params);
  const footer = (
    <>
      <Button
        variant="primary"
        title="Continue"
        testID={generateTestId('continue-button')}
        disabled={selection.length === 0}
        onPress={goOn}
      />
      <Button
        variant="secondary"
        negative
        title="Cancel"
        testID={generateTestId('cancel-button')}
        onPress={() => goBackOrHome(navigation)}
      />
    </>
  );
  return (
    <StepFrame>
      <ScrollViewWithFooter
        testID={generateTestId('order-group-list')}
        contentContainerStyle={hasFailed ? styles.fill : stepStyles.cards}
        footer={footer}
        footerStyle={stepStyles.footer}
      >
        {hasFailed && <CouldNotLoad onRetry={reload} />}
        {orders.map((order) => (
          <View key={order.orderId} style={styles.card}>
            <Delivery order={order} />
            <ReturnEligibilities
              eligibilities={order.eligibilities}
              returnCollectionReasons={order.returnCollectionReasons}
              selectedOrderItemsWithoutReason={selection}
              onSelectOrderItem={toggle}
            />
          </View>
        ))}
      </ScrollViewWithFooter>
    </StepFrame>
  );
}

function Delivery({ order: { serviceOptionId, deliveredTime } }: { order: ReturnableOrder }) {
  return (
    <View style={styles.delivery}>
      <ServiceOptionIcon serviceOption={serviceOptionId} width={50} showDeliveryServiceOptions />
      <View>
        <CustomText value={`Delivered ${formatDateAs(deliveredTime, 'hh:mm a', '')}`} style={text.heading} />
        <CustomText value={formatDateAs(deliveredTime, 'd MMM yyyy', '')} style={text.quiet} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  card: { paddingHorizontal: 12, paddingTop: 16, borderRadius: 15, backgroundColor: theme.colors.white },
  delivery: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
});
