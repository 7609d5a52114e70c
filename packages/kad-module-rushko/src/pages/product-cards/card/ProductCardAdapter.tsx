import { ProductCard, ProductCardEnums, type ProductCardPill, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DigitalDeliveriesIcon } from '../../../icons/DigitalDeliveriesIcon';
import { serviceOptionId } from '../../../serviceOptions';
import { isPersonalOffer, isWordedDeal } from '../../../shop/catalogue/bonusBuy';
import {
  getProductDisplayName,
  hasOnlineOnlyDeal,
  hasVariants,
  isVitalityProduct,
  type Product,
} from '../../../shop/catalogue/product';
import { getDeliverySlotDisplayParts } from '../../../shop/slots/slotText';
import { getDealBadge } from './badges';
import type { BodyProps } from './cardBodyProps';
import { getProductCardPricing } from './cardPricing';
import { getFirstSlotText } from './DeliveryPill';

const { colors } = theme;
const { ProductCardBannerType, ProductCardVariant, ProductTag } = ProductCardEnums;

/** A product on the design system's card: medium in a grid, small in a rail. */
export function ProductCardAdapter(props: BodyProps) {
  const { product, isProductAvailable, action, width } = props;
  const baseTestId = `product-card-${product.id}`;
  return (
    <ProductCard
      baseTestId={baseTestId}
      variant={width ? ProductCardVariant.Medium : ProductCardVariant.Small}
      width={width}
      productDetails={{
        id: product.id,
        name: getProductDisplayName(product),
        imageUrl: product.imageProductCardURL,
        price: getProductCardPricing(product),
        showPrice: !!product.ranged,
        tag: getProductImageTag(product),
      }}
      isSponsored={product.isSponsored}
      showOutOfStock={!isProductAvailable && product.ranged}
      topLeftBanners={getTopLeftBanners(product, props.showVitalityIcon)}
      productCardTag={getPromotionTag(props)}
      bottomLeftPillData={getBottomLeftPill(props)}
      TopRightComponent={
        action && (
          <View testID={`${baseTestId}-quantity-setter-container`} style={styles.action}>
            {action}
          </View>
        )
      }
      accessibilityConfig={props.accessibility}
      showOverlay={props.showOverlay}
      onPressOverlay={props.onPressOverlay}
      onCardPress={props.onPress}
      onCardLongPress={props.onLongPress}
    />
  );
}

function getTopLeftBanners(product: Product, showVitalityIcon: boolean) {
  return [
    isPersonalOffer(product.bonusBuy) && ProductCardBannerType.KsForYou,
    hasOnlineOnlyDeal(product) && ProductCardBannerType.OnlineOnly,
    showVitalityIcon && isVitalityProduct(product) && ProductCardBannerType.DiscoverVitality,
    product.isMedicalAidClaimable && ProductCardBannerType.Curavo,
  ].flatMap((banner) => banner || []);
}

function getProductImageTag(product: Product) {
  if (product.forOver18) return ProductTag.NoUnder18;
  return hasVariants(product) ? ProductTag.VariantProduct : undefined;
}

function getPromotionTag({ product, isProductAvailable, onDealPress }: BodyProps) {
  const badge = getDealBadge(product, isProductAvailable);
  return (
    badge && {
      title: badge.text,
      foregroundColor: colors.white,
      backgroundColor: badge.backgroundColor,
      onPress: isWordedDeal(product.bonusBuy) ? onDealPress : undefined,
    }
  );
}

function getBottomLeftPill({
  product,
  isProductAvailable,
  isBackupSearch,
  delivery,
}: BodyProps): ProductCardPill | undefined {
  if (!isProductAvailable) return product.ranged ? undefined : { title: 'NOT RANGED' };
  if (isBackupSearch) return undefined;

  if (delivery.lineItemServiceOptionId === serviceOptionId.Digital) {
    const color = colors.charcoalDark;
    return {
      title: 'DIGITAL',
      foregroundColor: color,
      leftIcon: <DigitalDeliveriesIcon width={14} height={14} color={color} />,
    };
  }
  const { weekday, deliverySlotText } = getDeliverySlotDisplayParts(delivery.deliverySlotV2, true);
  const title = delivery.enableSlotDisplayV2
    ? [weekday, deliverySlotText].filter(Boolean).join(' ')
    : getFirstSlotText(delivery);
  return delivery.lineItemServiceOptionId === serviceOptionId.OneDay
    ? { title, foregroundColor: colors.brindleHyperGreen, leftIcon: 'oneDay' }
    : { title, foregroundColor: colors.brindleTeal, leftIcon: 'rushko' };
}

const styles = StyleSheet.create({ action: { width: '100%', alignItems: 'flex-end', pointerEvents: 'box-none' } });
