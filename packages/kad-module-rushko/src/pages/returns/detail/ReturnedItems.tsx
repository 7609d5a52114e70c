import type { ScreenProps } from 'kad-engine';
import { Button, CustomText } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { LightPage } from '../../credits/ui/LightPage';
import { EligibilityTypeCard } from '../ui/EligibilityTypeCard';
import { GroupBadge } from '../ui/GroupBadge';
import { text } from '../ui/textStyles';
import { mapReturnDetailItemsToOrderItems } from './returnDetailData';

/** What goes back, before the store has seen it. */
export function ReturnedItems({ route, navigation }: ScreenProps<'kad-module-rushko-ReturnedItems'>) {
  const orderItems = mapReturnDetailItemsToOrderItems(route.params?.returnItems ?? []);
  return (
    <LightPage
      heading="Return Items"
      isGrey
      footer={
        <Button
          variant="primary"
          title="Done"
          testID="returned-items-done-button"
          onPress={() => navigation.goBack()}
        />
      }
    >
      {orderItems.length ? (
        <View style={styles.page}>
          <EligibilityTypeCard
            isReadOnly
            eligibilityTypeIcon={<GroupBadge name="Return" />}
            orderItems={orderItems}
            testID="returned-items-card"
          />
        </View>
      ) : (
        <CustomText
          value="No items were found for this return."
          testID="returned-items-empty-state"
          style={text.alone}
        />
      )}
    </LightPage>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
});
