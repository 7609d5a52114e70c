/*
 * Splits the lines into deal groups and draws each as a block: the rows about its deals first,
 * then whatever the caller's `renderLine` makes of each line. Missed deals take precedence: if a
 * line of the group has one, the block gets a link per missed deal and no savings row. Otherwise
 * TriggeredDiscountSection decides whether there are savings to show.
 */
import type { LineItem } from 'kad-contracts/orders';
import { theme } from 'kad-ui-library';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getKeyFromWeightRange, lineItemsWithQuantity } from '../../../customer/cart/lineItems';
import { groupByDeals, type LineGroup } from './groupByDeals';
import { MissedDiscountSection } from './MissedDiscountSection';
import { TriggeredDiscountSection } from './TriggeredDiscountSection';

interface DealRowsProps {
  /** The placed order that is being changed. */
  orderGroupId?: string;
  handleInfoIconPress?: () => void;
}

interface LinesByDealProps extends DealRowsProps {
  lines: LineItem[];
  renderLine: (line: LineItem) => ReactNode;
  /**
   * When false, just the first block loses its border; the later ones are still divided.
   */
  hasTopDivider?: boolean;
}

/** Not the line's id: the server may give it another. */
const keyOf = ({ productId, selectedWeightRange: range }: LineItem) =>
  range ? `${productId}-${getKeyFromWeightRange(range)}` : productId;

/** A cart's lines, each group under what it has saved or could still save. */
export function LinesByDeal({ lines, renderLine, hasTopDivider = true, ...dealRows }: LinesByDealProps) {
  // A block takes the key of its first line, so it is mounted anew when another line comes to lead
  // the group.
  return groupByDeals(lineItemsWithQuantity(lines)).map((group, index) => (
    <View key={keyOf(group[0])} style={(hasTopDivider || index > 0) && styles.divided}>
      <DealRows {...dealRows} group={group} />
      {group.map((line) => (
        <Fragment key={keyOf(line)}>{renderLine(line)}</Fragment>
      ))}
    </View>
  ));
}

function DealRows({ group, orderGroupId, handleInfoIconPress }: DealRowsProps & { group: LineGroup }) {
  // The set merges repeats: three lines that miss the same deal give one row, and the ids can
  // serve as unique keys.
  const missedIds = new Set(group.flatMap(({ missedDiscounts }) => missedDiscounts ?? []).map(({ id }) => id));
  if (!missedIds.size) return <TriggeredDiscountSection items={group} handleInfoIconPress={handleInfoIconPress} />;
  // The first line speaks for the store and service option of the whole group.
  const [{ storeId, serviceOptionId }] = group;
  return [...missedIds].map((id) => (
    <MissedDiscountSection
      key={id}
      bonusBuyId={id}
      storeId={storeId}
      serviceOptionId={serviceOptionId}
      orderGroupId={orderGroupId}
    />
  ));
}

const styles = StyleSheet.create({
  divided: { borderTopWidth: 1, borderTopColor: theme.colors.skyLighter },
});
