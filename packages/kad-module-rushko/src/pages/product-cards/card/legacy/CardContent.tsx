/*
 * Lays out the inside of the package's own card as one column. It picks sizes and picture by
 * variant, then leaves the deal badge, the prices and the status row to their own components,
 * handing each the product and what it needs of the props. The price is left out for a product
 * that isn't ranged, while the other rows keep their place.
 */
import { Image } from 'expo-image';
import { CardLink, CustomText, Fonts, ForYouBanner, OnlineOnlyBanner, theme, VariantsIcon } from 'kad-ui-library';
import { Platform, StyleSheet, View } from 'react-native';
import { isPersonalOffer } from '../../../../shop/catalogue/bonusBuy';
import { getProductDisplayName, hasOnlineOnlyDeal, hasVariants } from '../../../../shop/catalogue/product';
import { ProductBonusBuyBadge, VitalityProductBadge } from '../badges';
import type { BodyProps, CardLook } from '../cardBodyProps';
import { getCardPriceSizes, isLarge } from '../cardSizes';
import { CardPriceSection } from './CardPriceSection';
import { ProductInfoIconSection } from './ProductInfoIconSection';

/**
 * In a browser the CardLink carries the card's whole spoken label, so the price and name are
 * hidden from screen readers there, or they would be read twice. On a device the surrounding
 * layout hides this content and speaks for it.
 */
const isBrowser = Platform.OS === 'web';

/**
 * Both banners take the same size, so they line up when a product has both.
 */
const FLAG = { width: 58, height: 24 };

/** Flags, picture, deal, price, name and delivery, from top to bottom. */
export function CardContent(props: BodyProps & CardLook) {
  // The deal handler serves two places: the deal badge and the "NOT RANGED" badge of the last row.
  const { product, variant, isBackupSearch, onDealPress } = props;
  const large = isLarge(variant);
  // Each variant has its own picture address. If that one is missing the other isn't tried, and
  // the picture stays empty.
  const uri = large ? product.imageProductCardLargeURL : product.imageProductCardURL;
  const source = uri ? { uri } : null;
  // The picture's full height and its fixed width. The box may shrink below this height, and the
  // image follows it at 100%.
  const imageSize = large ? 170 : 104;
  // For prices by the kilogram, the price section gets a copy of the product without weight
  // options, so no range is applied and the "p/kg" line goes. The name below still sees the
  // original product, so on a large card a weighed product's name keeps to one line instead of
  // three.
  return (
    <View style={[styles.content, large && styles.largeContent]}>
      {!props.hideFlags && (
        <View style={styles.flags}>
          {isPersonalOffer(product.bonusBuy) && <ForYouBanner {...FLAG} />}
          {hasOnlineOnlyDeal(product) && <OnlineOnlyBanner {...FLAG} />}
          {props.showVitalityIcon && <VitalityProductBadge attributes={product.attributes} size={32} />}
        </View>
      )}
      <View style={[styles.picture, { height: imageSize }]}>
        <Image
          source={source}
          // A browser draws only the placeholder at once. Without one, a cached picture flickers when the card is made anew.
          placeholder={isBrowser ? source : null}
          recyclingKey={product.id}
          contentFit="contain"
          accessibilityLabel=""
          testID={`product-card-image-${product.id}`}
          style={[{ width: imageSize, height: '100%' }, !props.isProductAvailable && styles.unavailable]}
        />
        {hasVariants(product) && (
          <View style={styles.variants}>
            <VariantsIcon size={24} />
          </View>
        )}
        {isBrowser && <CardLink label={props.accessibility.accessibilityLabel} />}
      </View>
      <View style={styles.badge}>
        <ProductBonusBuyBadge product={product} isBackupSearch={isBackupSearch} onPress={onDealPress} />
      </View>
      {product.ranged && (
        <View aria-hidden={isBrowser}>
          <CardPriceSection
            product={props.pricesByKilogram ? { ...product, variableWeightOptions: null } : product}
            sizes={props.priceSizes ?? getCardPriceSizes(variant)}
          />
        </View>
      )}
      <View aria-hidden={isBrowser} style={styles.nameSection}>
        <CustomText
          value={getProductDisplayName(product)}
          numberOfLines={large && product.variableWeightOptions?.length ? 1 : 3}
          fontColor={theme.colors.charcoalDark}
          style={large ? styles.largeName : styles.name}
        />
      </View>
      <ProductInfoIconSection
        product={product}
        isProductAvailable={props.isProductAvailable}
        delivery={props.delivery}
        variant={variant}
        hideDeliveryIndicator={isBackupSearch}
        onNotRangedPress={onDealPress}
      />
    </View>
  );
}

/**
 * The badge row is 24 high even when there is no deal, so the prices of neighbouring cards start
 * at the same distance below the picture. The name section takes up the spare height, which holds
 * the last row at the bottom.
 */
const styles = StyleSheet.create({
  content: { flex: 1, padding: 10, paddingTop: 16 },
  largeContent: { padding: 15, paddingTop: 48 },
  flags: { position: 'absolute', top: 12, left: -1, zIndex: 10, gap: 2, alignItems: 'flex-start' },
  // The card's height is fixed, so the picture gives way to a long name with a price per kilogram.
  picture: { flexShrink: 1, alignItems: 'center' },
  unavailable: { opacity: 0.5 },
  variants: { position: 'absolute', right: 0, bottom: 0 },
  badge: { height: 24, marginBottom: 5 },
  nameSection: { flexGrow: 1, paddingTop: theme.padding / 4, paddingBottom: theme.padding / 2 },
  name: { fontSize: 11, lineHeight: 14, fontFamily: Fonts.OpenSansSemiBold600 },
  largeName: { fontSize: 15, lineHeight: 22, fontFamily: Fonts.OpenSansRegular400 },
});
