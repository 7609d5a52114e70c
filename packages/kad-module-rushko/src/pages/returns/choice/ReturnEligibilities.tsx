import type { Eligibility, ReturnableItem, ReturnCollectionReason } from 'kad-contracts/returns';
import { ask, formatDateAs, generateTestId } from 'kad-engine';
import { Checkbox, CustomText, theme } from 'kad-ui-library';
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ProductEligibility } from '../../../customer/returns/constants';
import { callHelpCentre } from '../../../ui/callHelpCentre';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { InfoButton } from '../../basket/InfoButton';
import { ProductPicture } from '../../credits/ui/ProductPicture';
import { openReturnsPolicy } from '../openReturnsPolicy';
import { isSameItem, type SelectedReturnItem, selectedItemOf } from '../selection';
import { useSentIds } from '../sentItems';
import { text } from '../ui/textStyles';

interface Picker {
  returnCollectionReasons?: ReturnCollectionReason[];
  /** The caller ticks the product, or takes its tick off. */
  onSelectOrderItem: (item: SelectedReturnItem) => void;
}

interface ReturnEligibilitiesProps extends Picker {
  eligibilities?: Eligibility[];
  selectedOrderItemsWithoutReason: SelectedReturnItem[];
}

/** The products of one delivery, by what can be done with them. */
export function ReturnEligibilities(props: ReturnEligibilitiesProps) {
  const { eligibilities, selectedOrderItemsWithoutReason: selection, ...picker } = props;
  const sentIds = useSentIds();
  return eligibilities?.map((eligibility) => (
    <View key={eligibility.eligibilityCopy}>
      <Heading eligibility={eligibility} />
      {eligibility.orderItems.map((item) => (
        <ProductRow
          {...picker}
          key={item.orderItemId}
          item={item}
          eligibility={eligibility}
          isSelectable={!!item.selectable && !sentIds.has(item.orderItemId)}
          isChosen={selection.some(isSameItem(item))}
        />
      ))}
    </View>
  ));
}

function Heading({ eligibility: { eligibilityCopy, validUntil } }: { eligibility: Eligibility }) {
  const [now] = useState(Date.now);
  const explain = explanations.get(eligibilityCopy.toLowerCase());
  return (
    <View style={styles.heading}>
      <View style={styles.fill}>
        <CustomText value={eligibilityCopy} accessibilityRole="header" style={text.bold} />
        {!!validUntil && validUntil > 0 && (
          <CustomText
            value={`${now > validUntil ? 'Expired on' : 'Valid until'}: ${formatDateAs(validUntil, 'd MMM yyyy hh:mm a')}`}
            style={text.small}
          />
        )}
      </View>
      {explain && (
        <InfoButton
          label={`About ${eligibilityCopy.toLowerCase()}`}
          size={20}
          color={theme.colors.charcoalbase}
          testID={generateTestId('info-icon')}
          onPress={explain}
        />
      )}
    </View>
  );
}

const UNAVAILABLE = 'Item unavailable for a credit request';

const explanations = new Map<string, () => void>([
  [
    ProductEligibility.ReturnToStore,
    () =>
      ask({
        title: UNAVAILABLE,
        message: 'Please return this product to your nearest Brindle store to request a refund.',
        primary: ['Got It'],
        secondary: ['Call Us', callHelpCentre],
      }),
  ],
  [
    ProductEligibility.NonReturnable,
    () =>
      ask({
        title: UNAVAILABLE,
        message: 'For more information on which products are non-returnable, please view our terms & conditions.',
        primary: ['Got It'],
        secondary: ['View Terms & Conditions', openReturnsPolicy],
      }),
  ],
]);

interface ProductRowProps extends Picker {
  item: ReturnableItem;
  eligibility: Eligibility;
  isSelectable: boolean;
  isChosen: boolean;
}

const ProductRow = memo(function ProductRow(props: ProductRowProps) {
  const { item, eligibility, isSelectable, isChosen, returnCollectionReasons, onSelectOrderItem } = props;
  const select = () => onSelectOrderItem(selectedItemOf(item, eligibility, returnCollectionReasons));
  return (
    <>
      {item !== eligibility.orderItems[0] && <HorizontalLineDivider testID="horizontal-line-divider" />}
      {/* The box is the stop for keyboards and screen readers; the row only widens it for the finger. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        testID={generateTestId('return-product-button')}
        disabled={!isSelectable}
        onPress={select}
        style={styles.row}
      >
        {isSelectable && (
          <Checkbox
            isChecked={isChosen}
            setIsChecked={select}
            accessibilityLabel={item.name}
            testID={generateTestId('return-product-radio-button')}
          />
        )}
        <View testID={generateTestId('product-image')}>
          <ProductPicture imageId={item.imageId} size={70} />
        </View>
        <View style={styles.fill}>
          <CustomText value={item.name} style={text.semiBold} />
          <CustomText value={`Qty: ${item.quantity}`} style={text.quiet} />
        </View>
      </Pressable>
    </>
  );
});

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 15,
    backgroundColor: theme.colors.skyLighter,
  },
  fill: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 8 },
});
