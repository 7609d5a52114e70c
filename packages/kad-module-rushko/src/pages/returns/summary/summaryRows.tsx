import { generateTestId, getFormattedAmount } from 'kad-engine';
import { Button, type ButtonProps, CustomText } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { ShoppingBagIcon } from '../../../icons/checkoutIcons';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { getSelectedItemsCount, getTotalInRands, itemCountText, type SelectedReturnItem } from '../selection';
import { ReturnAndCreditItem, ROW_ICON_SIZE } from '../ui/ReturnAndCreditItem';
import { ReturnOrderItems } from '../ui/ReturnOrderItems';
import { text } from '../ui/textStyles';
import type { Summary } from './useSummary';

export interface SummaryHalfProps {
  summary: Summary;
  /** Gives the half a sub-total and a button of its own. */
  onSubmit?: () => void;
}

interface ItemsRowProps {
  title: string;
  products: SelectedReturnItem[];
  compact?: boolean;
  onPress?: () => void;
}

export function ItemsRow({ title, products, compact, onPress }: ItemsRowProps) {
  return (
    <>
      <ReturnAndCreditItem
        noSpace
        title={title}
        description={itemCountText(getSelectedItemsCount(products))}
        icon={<ShoppingBagIcon />}
        testID={generateTestId('items-button')}
        onPress={onPress}
      />
      <View style={styles.pictures}>
        <ReturnOrderItems
          compact={compact}
          orderItems={products.map(({ imageId }) => imageId)}
          testID={generateTestId('item-image')}
        />
      </View>
    </>
  );
}

export function SubTotalRow({ products, ...button }: ButtonProps & { products: SelectedReturnItem[] }) {
  const subTotal = getTotalInRands(products);
  if (!button.onPress || subTotal <= 0) return null;
  return (
    <>
      <HorizontalLineDivider />
      <View style={styles.subTotal}>
        <CustomText value={`Sub-total ${getFormattedAmount(subTotal)}`} style={[text.heading, styles.fill]} />
        <Button variant="ecommerceSecondary" {...button} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  pictures: { marginLeft: ROW_ICON_SIZE },
  subTotal: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  fill: { flex: 1 },
});
