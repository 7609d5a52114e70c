/*
 * Frames the products of a delivery in a white card, with the slot's badge, the item count and the
 * sub-total in a header above them. The caller supplies the figures; nothing is added up here.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMonetaryValue } from '../../text/money';

const { colors } = theme;

interface DeliveryCardProps {
  badge: ReactNode;
  itemCount: number;
  /** 0 is no limit. */
  maximum?: number;
  subTotalCents?: number | null;
  children: ReactNode;
}

/** The products of one delivery, under its slot, their number and what they cost. */
export function DeliveryCard({ badge, itemCount, maximum, subTotalCents, children }: DeliveryCardProps) {
  // One item reads "1 item"; 0 and 2 take the plural. With a maximum of 10, three items read "3
  // items (Max 10)". A maximum of 0 or none is falsy and leaves the bracket out.
  const count = `${itemCount} ${itemCount === 1 ? 'item' : 'items'}`;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View>{badge}</View>
        <View style={styles.figures}>
          <CustomText value={maximum ? `${count} (Max ${maximum})` : count} style={styles.count} />
          <CustomText value={`Sub-total ${getMonetaryValue(subTotalCents)}`} style={styles.subTotal} />
        </View>
      </View>
      {children}
    </View>
  );
}

/**
 * Cards can be stacked: the bottom margin is 0 because the next card's top margin of 8 makes the
 * gap. The header wraps, so on a narrow screen the figures move under the badge.
 */
const styles = StyleSheet.create({
  card: { margin: 8, marginBottom: 0, padding: 16, paddingBottom: 4, borderRadius: 15, backgroundColor: colors.white },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingBottom: 12 },
  figures: { flexGrow: 1, alignItems: 'flex-end' },
  count: { fontSize: 14, fontFamily: Fonts.OpenSansSemiBold600, color: colors.greyLighter },
  subTotal: { fontSize: 14, fontFamily: Fonts.OpenSansBold700, color: colors.greyLight },
});
