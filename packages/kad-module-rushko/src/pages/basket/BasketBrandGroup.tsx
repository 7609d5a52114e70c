import { Image } from 'expo-image';
import { getFormattedAmount, pluralize } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DEFAULT_PRICE_FACTOR } from '../../constants';
import { DeleteIcon, SaveBadgeIcon } from '../../icons/basketIcons';
import { StyledDivider } from '../../ui/dividers';
import type { BrandCard } from './brandCards';
import { getThumbnailURI } from './line/lineParts';

const { colors } = theme;

interface BasketBrandGroupProps {
  card: BrandCard;
  removeAccessibilityLabel: string;
  onRemove: () => void;
  children: ReactNode;
}

export function BasketBrandGroup({ card, removeAccessibilityLabel, onRemove, children }: BasketBrandGroupProps) {
  const { brandName, logoImageId, itemCount, subtotalFormatted } = card;
  const savings = card.totalSavings ?? 0;
  return (
    <View style={[styles.card, { borderColor: card.borderColor ?? colors.curavoTeal }]}>
      <View style={styles.header}>
        <View style={styles.identity}>
          {logoImageId ? (
            <Image
              source={getThumbnailURI(logoImageId)}
              contentFit="contain"
              contentPosition="left"
              accessibilityLabel={brandName}
              style={styles.logo}
            />
          ) : (
            !!brandName && <CustomText value={brandName} accessibilityRole="header" style={styles.name} />
          )}
          <Text allowFontScaling={false} style={styles.count}>
            {itemCount} {pluralize('item', itemCount)}{' '}
            <Text style={styles.subtotal}>Sub-total {subtotalFormatted}</Text>
          </Text>
        </View>
        <RemoveButton label={removeAccessibilityLabel} onPress={onRemove} />
      </View>
      <StyledDivider color={colors.skyLighter} />
      {savings > 0 && (
        <View style={styles.savings}>
          <SaveBadgeIcon size={28} />
          <CustomText
            value={`You've saved ${card.totalSavingsFormatted ?? getFormattedAmount(savings / DEFAULT_PRICE_FACTOR)}`}
            style={styles.savingsText}
          />
        </View>
      )}
      <View style={styles.lines}>{children}</View>
    </View>
  );
}

export function RemoveButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.remove}>
      <DeleteIcon size={23} color={colors.charcoalbase} hasBackgroundColor />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 14, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10, paddingHorizontal: 16 },
  identity: { flex: 1, gap: 4 },
  logo: { width: 100, height: 24 },
  name: { fontSize: 20, lineHeight: 24, fontFamily: Fonts.OpenSansBold700, color: colors.charcoalbase },
  count: { fontSize: 12, lineHeight: 16, fontFamily: Fonts.OpenSansRegular400, color: colors.greyLight },
  subtotal: { fontFamily: Fonts.OpenSansSemiBold600 },
  savings: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 14,
    paddingBottom: 2,
    paddingHorizontal: 16,
  },
  savingsText: { flex: 1, fontSize: 18, fontFamily: Fonts.OpenSansBold700, color: colors.specialRed },
  lines: { paddingBottom: 8, paddingHorizontal: 16 },
  remove: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: colors.skyLighter,
  },
});
