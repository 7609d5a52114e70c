/*
 * Shows an order group as a heading row with badges above a panel of pictures, item count and
 * total. Only the panel has a press handler. Title and total come ready from the caller, so no
 * dates or sums are worked out here.
 */
import type { OrderItem } from 'kad-contracts/orders';
import { getFormattedAmount, pluralize } from 'kad-engine';
import { CustomText, Fonts, Touchable, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { ItemPictures } from './ProductPicture';

const { colors } = theme;

interface OrderGroupCardProps {
  title?: string;
  subtitle?: string;
  badges: ReactNode;
  items: OrderItem[];
  totalInRands: number;
  onPress: () => void;
  testID?: string;
}

/** One order group in the lists of deliveries and of credits. */
export function OrderGroupCard({ title, subtitle, badges, items, totalInRands, onPress, testID }: OrderGroupCardProps) {
  // Counts the entries of the list, not the units in them: one entry with quantity 3 still counts
  // as 1.
  const count = `${items.length} ${pluralize('item', items.length)}`;
  const total = getFormattedAmount(totalInRands);
  // The title and subtitle lie outside the panel, so its label repeats them for a screen reader;
  // `filter(Boolean)` drops the absent ones and leaves no stray comma.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.grow}>
          {!!title && <CustomText value={title} style={styles.title} />}
          {!!subtitle && <CustomText value={subtitle} style={styles.subtitle} />}
        </View>
        {badges}
      </View>
      <Touchable
        accessibilityLabel={[title, subtitle, count, total].filter(Boolean).join(', ')}
        testID={testID}
        onPress={onPress}
        style={[styles.row, styles.panel]}
      >
        <View style={styles.grow}>
          <ItemPictures items={items} size={35} />
        </View>
        <Text allowFontScaling={false} style={styles.figure}>
          <Text style={styles.count}>{count}</Text>
          {'\n'}
          <Text>{total}</Text>
        </Text>
        <ChevronRightIcon size={10} />
      </Touchable>
    </View>
  );
}

/**
 * `grow` takes up the free width and so pushes badges and figures to the right edge. Nested text
 * inherits from `figure`: the total keeps its bold font, while `count` replaces font and colour.
 */
const styles = StyleSheet.create({
  card: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  title: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.charcoalbase },
  subtitle: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, color: colors.greyLighter },
  panel: { padding: 12, borderRadius: 15, backgroundColor: colors.skyLighter },
  figure: { fontFamily: Fonts.OpenSansBold700, fontSize: 12, color: colors.charcoalbase, textAlign: 'right' },
  count: { fontFamily: Fonts.OpenSansSemiBold600, color: colors.greyLight },
});
