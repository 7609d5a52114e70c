/*
 * Puts the price, if there is one to show, above the product's name. The name's top margin depends
 * on what the price block holds, and its reserved height on the variant's line height.
 */
import { StyleSheet } from 'react-native';
import { Fonts } from '../fonts';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { getProductNameFontSize, getProductNameLineHeight, lookByVariant } from './cardSizes';
import { PriceDisplay, type ProductPrice } from './PriceDisplay';
import { ProductCardVariant } from './productCardEnums';

interface ProductNameAndPriceProps {
  name?: string;
  price?: ProductPrice;
  showPrice?: boolean;
  numberOfLines?: number;
  variant?: ProductCardVariant;
  baseTestId?: string;
}

/** A short name takes all its lines, so that cards side by side line up. */
export function ProductNameAndPrice({
  name = '',
  price,
  showPrice = true,
  numberOfLines = 3,
  variant,
  baseTestId,
}: ProductNameAndPriceProps) {
  // Hiding the price and having none are the same from here on, so the margin below goes away in
  // both cases.
  const shownPrice = showPrice ? price : undefined;
  // 0 without a price, 4 under a price with a weighted label, 8 under any other.
  const marginTop = !shownPrice ? 0 : shownPrice.weightedPriceLabel ? 4 : 8;
  // With a line height of 16 and 3 lines this keeps 48 free, even for an empty name. It fits only
  // while nameLook takes its lineHeight from the same function.
  const minHeight = getProductNameLineHeight(variant) * numberOfLines;
  return (
    <>
      {shownPrice ? <PriceDisplay {...shownPrice} variant={variant} baseTestId={baseTestId} /> : null}
      <CustomText
        value={name.replace(withinMeasure, NO_BREAK_SPACE)}
        numberOfLines={numberOfLines}
        style={[nameLook(variant), { marginTop, minHeight }]}
      />
    </>
  );
}

// "2 L" and "450g - 550g" stay on one line.
const withinMeasure = /(?<=\d) (?=\p{L})| (?=- \d)|(?<=-) (?=\d)/gu;
/**
 * Looks like a space, but a line does not break at it.
 */
const NO_BREAK_SPACE = '\u00a0';

const nameLook = lookByVariant(
  (variant) =>
    StyleSheet.create({
      name: {
        width: '100%',
        color: theme.colors.charcoalDark,
        fontFamily: variant === ProductCardVariant.Large ? Fonts.OpenSansRegular400 : Fonts.OpenSansSemiBold600,
        fontSize: getProductNameFontSize(variant),
        lineHeight: getProductNameLineHeight(variant),
      },
    }).name,
);
