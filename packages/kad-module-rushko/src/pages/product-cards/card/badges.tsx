/*
 * Draws the small labels of a product card: coloured badges, the out-of-stock pill and the
 * vitality logo. A deal badge passes through several steps. ProductBonusBuyBadge works out
 * availability, getDealBadge turns that and the product into a text and a colour or nothing,
 * BonusBuyBadge shortens the text, and Badge draws it. The components keep no state, so what shows
 * follows from the props alone.
 */
import type { ProductResponseItem } from 'kad-contracts/catalogue';
import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, HealthRewardsBadge, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { getDealFlags, isWordedDeal } from '../../../shop/catalogue/bonusBuy';
import { getBonusBuyHeading } from '../../../shop/catalogue/dealText';
import { checkProductAvailability, isVitalityProduct, type Product } from '../../../shop/catalogue/product';

const { colors } = theme;

interface BadgeProps {
  text: string;
  backgroundColor: string;
  textSize?: number;
  fontFamily?: string;
  padding?: number;
  onPress?: () => void;
}

export function Badge({
  text,
  textSize,
  fontFamily,
  onPress,
  backgroundColor,
  padding,
  children,
}: BadgeProps & { children?: ReactNode }) {
  // Later entries win, so a given padding replaces the 4 and 6 of the stylesheet on both axes. The
  // test is for undefined, so a padding of 0 counts as given.
  const style = [
    styles.badge,
    { backgroundColor },
    padding !== undefined && { paddingVertical: padding, paddingHorizontal: padding },
  ];
  // Built once for both branches below, so a badge looks the same whether or not it can be
  // pressed. The text shrinks to one line, which leaves room for children such as the chevron.
  const content = (
    <>
      <CustomText
        value={text}
        numberOfLines={1}
        fontSize={textSize || 14}
        fontFamily={fontFamily ?? Fonts.OpenSansBold700}
        fontColor={colors.white}
        style={styles.shrinks}
      />
      {children}
    </>
  );
  // Without a handler it stays a plain View, so a screen reader isn't told of a button that does
  // nothing.
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress()}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const MAX_BADGE_LENGTH = 16;

interface BonusBuyBadgeProps extends Omit<BadgeProps, 'fontFamily' | 'padding'> {
  withChevron?: boolean;
}

export function BonusBuyBadge({ text, withChevron, textSize, ...badge }: BonusBuyBadgeProps) {
  // Up to 16 characters are shown whole. Of a longer text the first 15 are kept and three dots
  // added, so "Buy any 3 for R100" becomes "Buy any 3 for R...".
  const shown = text.length > MAX_BADGE_LENGTH ? `${text.slice(0, MAX_BADGE_LENGTH - 1)}...` : text;
  return (
    <Badge {...badge} text={shown} textSize={textSize || 11}>
      {withChevron && (
        <View style={styles.chevron}>
          <ChevronRightIcon size={6} color={colors.white} />
        </View>
      )}
    </Badge>
  );
}

/** The text and colour of a product's deal or promotion, if it has one that can be had and named. */
export function getDealBadge(product: Product, isProductAvailable: boolean) {
  const { hasBonusBuy, isOnPromotion } = getDealFlags(product);
  // The heading is asked for only when the product is available and has a deal or promotion.
  // Otherwise this is false, which the next check treats like an empty heading.
  const text =
    isProductAvailable && (hasBonusBuy || isOnPromotion) && getBonusBuyHeading(product.bonusBuy, product.price);
  if (!text) return undefined;
  // A product with both a bonus buy and a promotion takes the bonus buy colour.
  return { text, backgroundColor: hasBonusBuy ? colors.kudoSavings : colors.specialRed };
}

interface ProductBonusBuyBadgeProps {
  product: Product;
  isBackupSearch?: boolean;
  onPress: () => void;
}

export function ProductBonusBuyBadge({ product, isBackupSearch, onPress }: ProductBonusBuyBadgeProps) {
  // Backup search goes into the availability check, so the same product may have a deal badge in
  // one list and none in another.
  const badge = getDealBadge(product, checkProductAvailability(product, isBackupSearch));
  return badge ? <BonusBuyBadge {...badge} withChevron={isWordedDeal(product.bonusBuy)} onPress={onPress} /> : null;
}

interface OutOfStockPillProps {
  text: string;
  paddingVertical?: number;
  paddingHorizontal?: number;
  fontSize?: number;
}

export function OutOfStockPill({
  text,
  paddingVertical = 5,
  paddingHorizontal = 10,
  fontSize = 9,
}: OutOfStockPillProps) {
  return (
    <View testID={generateTestId('out-of-stock-badge')} style={[styles.pill, { paddingVertical, paddingHorizontal }]}>
      <CustomText
        value={text}
        fontSize={fontSize}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={colors.greyLighter}
        textTransform="uppercase"
      />
    </View>
  );
}

export function VitalityProductBadge({ attributes, size }: Pick<ProductResponseItem, 'attributes'> & { size: number }) {
  // Only the attributes are needed for the check, so a caller can pass them without a whole
  // product.
  if (!isVitalityProduct({ attributes })) return null;
  return (
    <View testID="vitalityLogoContainer" style={styles.vitality}>
      <HealthRewardsBadge size={size} />
    </View>
  );
}

/**
 * The badge and the pill share a minimum height of 24, the height that the card's deal and status
 * rows are fixed at. The maximum width on the badge is what makes a long text shrink.
 */
const styles = StyleSheet.create({
  badge: {
    minHeight: 24,
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
  },
  shrinks: { flexShrink: 1 },
  pressed: { opacity: 0.7 },
  chevron: { paddingLeft: 8, justifyContent: 'center' },
  pill: {
    minHeight: 24,
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.2,
    borderRadius: 24,
    borderColor: colors.greyLighter,
  },
  // In line with the open stepper, which covers it.
  vitality: { marginBottom: 5, paddingLeft: 11 },
});
