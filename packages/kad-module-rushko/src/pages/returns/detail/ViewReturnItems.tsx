import type { ScreenProps } from 'kad-engine';
import { Button, CustomText, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { getMonetaryValue } from '../../../text/money';
import { toTitleCase } from '../../../text/names';
import { LightPage } from '../../credits/ui/LightPage';
import { ProductPicture } from '../../credits/ui/ProductPicture';
import { openReturnsPolicy } from '../openReturnsPolicy';
import { GroupBadge } from '../ui/GroupBadge';
import { text } from '../ui/textStyles';
import { calculateTotalRefundAmountFromApprovedItems, type ReturnDetailItem } from './returnDetailData';

const { colors } = theme;

const STATUS_COLORS = new Map([
  ['approved', colors.positiveBase],
  ['declined', colors.errorBase],
]);

/** The store's verdict on each returned item. */
export function ViewReturnItems({ route, navigation }: ScreenProps<'kad-module-rushko-ViewReturnItems'>) {
  const items = route.params?.returnItems ?? [];
  return (
    <LightPage
      heading="VIEW RETURN ITEMS"
      isGrey
      footer={
        <>
          <Button
            variant="primary"
            title="Done"
            testID="view-return-items-done-button"
            onPress={() => navigation.goBack()}
          />
          <Button
            variant="secondary"
            negative
            title="View Returns Policy"
            testID="view-return-items-policy-button"
            onPress={openReturnsPolicy}
          />
        </>
      }
    >
      {items.length ? (
        <View style={styles.card}>
          <View style={[styles.line, styles.head]}>
            <GroupBadge name="Return" />
            <CustomText
              value={`Total Refund ${getMonetaryValue(calculateTotalRefundAmountFromApprovedItems(items))}`}
              testID="view-return-items-total-refund"
              style={[text.bold, styles.total]}
            />
          </View>
          {items.map((item, position) => (
            <ItemOutcome key={position} item={item} position={position} />
          ))}
        </View>
      ) : (
        <CustomText value="No return items were found." testID="view-return-items-empty-state" style={text.alone} />
      )}
    </LightPage>
  );
}

function ItemOutcome({ item, position }: { item: ReturnDetailItem; position: number }) {
  const status = item.status?.toLowerCase() ?? '';
  const isDeclined = status === 'declined';
  return (
    <View style={styles.item}>
      <ProductPicture imageId={item.imageId} size={60} />
      <View style={styles.facts}>
        <CustomText value={item.name} style={text.bold} />
        <Fact label="Your return reason" value={item.reason} />
        <Fact label="Item status" value={toTitleCase(status)} color={STATUS_COLORS.get(status)} />
        {isDeclined && !!item.declineReason && (
          <Fact label="Reason for decline" value={item.declineReason} color={colors.errorBase} />
        )}
        <View style={styles.line}>
          <CustomText value="Refund amount" style={text.regular} />
          <CustomText
            value={isDeclined ? getMonetaryValue(0) : item.formattedPrice}
            testID={`view-return-items-refund-${position}`}
            style={text.bold}
          />
        </View>
      </View>
    </View>
  );
}

const Fact = ({ label, value, color = colors.charcoalbase }: { label: string; value: string; color?: string }) => (
  <View accessible>
    <CustomText value={label} style={text.small} />
    <CustomText value={value} style={[text.semiBold, { color }]} />
  </View>
);

const styles = StyleSheet.create({
  card: { margin: 16, paddingHorizontal: 16, borderRadius: 15, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  head: { paddingVertical: 12 },
  total: { flexShrink: 1, textAlign: 'right' },
  item: { flexDirection: 'row', gap: 12, paddingVertical: 16, borderTopWidth: 1, borderColor: colors.skyBase },
  facts: { flex: 1, gap: 8 },
});
