/*
 * Draws one card of return lines: a head with the caller's icon and the total in rands, then a row
 * for each item. The card keeps no state. Quantity and reason live in the items, and a press hands
 * the whole item back through a callback, so a change shows once the parent passes new items. The
 * card's total and each row's amount come from the same sum function, called with the full list or
 * with a list of one.
 */
import { getFormattedAmount } from 'kad-engine';
import { CustomText, theme } from 'kad-ui-library';
import { memo, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { ProductPicture } from '../../credits/ui/ProductPicture';
import { QuantitySetter } from '../../product-cards/card/QuantitySetter';
import { getTotalInRands, type SelectedReturnItem } from '../selection';
import { text } from './textStyles';

const { colors } = theme;

/**
 * Each callback may be left out: without a quantity handler its button is disabled, and without a
 * reason handler the press does nothing.
 */
interface RowActions {
  handleIncrease?: (item: SelectedReturnItem) => void;
  handleDecrease?: (item: SelectedReturnItem) => void;
  onSelectedReasonBtnPress?: (item: SelectedReturnItem) => void;
  /**
   * Disables both quantity buttons, shows the reason as plain text instead of a button, and sets
   * the total in bold.
   */
  isReadOnly?: boolean;
}

interface EligibilityTypeCardProps extends RowActions {
  eligibilityTypeIcon: ReactNode;
  orderItems: SelectedReturnItem[];
  testID?: string;
}

/** The products that are to be returned, or to be credited, with their total. */
export function EligibilityTypeCard({ eligibilityTypeIcon, orderItems, testID, ...actions }: EligibilityTypeCardProps) {
  return (
    <View testID={testID} style={styles.card}>
      <View style={styles.head}>
        {eligibilityTypeIcon}
        <CustomText
          value={`Total ${getFormattedAmount(getTotalInRands(orderItems))}`}
          style={actions.isReadOnly ? text.bold : text.regular}
        />
      </View>
      {orderItems.map((item) => (
        <ProductItem key={item.orderItemId} orderItem={item} {...actions} />
      ))}
    </View>
  );
}

/**
 * Memoised on its props, so a row is skipped when its item object and handlers are the same as
 * before. A changed item must therefore be a new object, and handlers have to be stable for the
 * memo to help.
 */
const ProductItem = memo(function ProductItem(props: RowActions & { orderItem: SelectedReturnItem }) {
  const { orderItem: item, handleIncrease, handleDecrease, onSelectedReasonBtnPress, isReadOnly } = props;
  const chosen = item.selectedQuantity ?? 1;
  // Without a known quantity the limit is the chosen number, which blocks adding. With 2 chosen of
  // 3 the row reads 2/3 and can go both ways; at 3/3 adding stops, and at 1/3 removing stops.
  const most = item.quantity ?? chosen;
  // An empty name gets the fallback too, because of || in place of ??.
  const reason = <CustomText value={item.selectedReason?.name || 'No reason provided'} style={styles.reason} />;
  return (
    <View>
      <HorizontalLineDivider />
      <View style={styles.product}>
        <ProductPicture imageId={item.imageId} size={60} />
        <View style={styles.fill}>
          <CustomText value={item.name} style={text.semiBold} />
          <CustomText value={`Qty selected: ${chosen}/${most}`} style={text.quiet} />
        </View>
        <CustomText value={getFormattedAmount(getTotalInRands([item]))} style={text.bold} />
      </View>
      <View style={styles.controls}>
        <View style={styles.stepper}>
          <QuantitySetter
            isActive
            quantity={chosen}
            productId={item.orderItemId}
            productName={item.name}
            disableAdd={isReadOnly || !handleIncrease || chosen >= most}
            disableRemove={isReadOnly || !handleDecrease || chosen <= 1}
            onIncreasePress={() => handleIncrease?.(item)}
            onDecreasePress={() => handleDecrease?.(item)}
          />
        </View>
        {isReadOnly ? (
          <View style={styles.pill}>{reason}</View>
        ) : (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityHint="Changes the reason"
            testID="reason-pill-button"
            onPress={() => onSelectedReasonBtnPress?.(item)}
            style={[styles.pill, styles.outlined]}
          >
            {reason}
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, borderRadius: 15, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 12 },
  product: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingTop: 12 },
  fill: { flex: 1, gap: 4 },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 8, paddingBottom: 16 },
  stepper: { width: 116 },
  pill: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 15,
    backgroundColor: colors.skyLight,
  },
  outlined: { borderWidth: 1, borderColor: colors.skyDark, backgroundColor: colors.white },
  reason: { ...text.semiBold, textAlign: 'center' },
});
