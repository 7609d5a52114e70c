/*
 * Shows the head of the product page: name, availability, deal badge, price and deal terms. The
 * product comes from the parent, while the delivery option and the personal offer date are read
 * through hooks in the small components below. Those hooks therefore run only where their part is
 * rendered, so deal terms touch the store only for a product with a bonus buy. The quantity
 * matters to the availability part alone.
 */
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { formatBonusBuyValidUntilDate, getDealFlags } from '../../../shop/catalogue/bonusBuy';
import { calculateWeightedPrice } from '../../../shop/catalogue/prices';
import { checkProductAvailability, getProductDisplayName, type Product } from '../../../shop/catalogue/product';
import { determinePromotionDisplayColor } from '../../../shop/catalogue/promotionColor';
import { viewBonusBuyDetail } from '../../../shop/catalogue/viewBonusBuyDetail';
import { ServiceOptionIndicator } from '../../../shop/slots/badges/ServiceOptionIndicator';
import { ShippingMethodIndicator } from '../../../shop/slots/badges/ShippingMethodIndicator';
import { useDelivery } from '../../../store';
import { DeliveryMechanismIndicator } from '../../digital/DeliveryMechanismIndicator';
import { Badge, getDealBadge, OutOfStockPill } from '../../product-cards/card/badges';
import { getFirstSlotText } from '../../product-cards/card/DeliveryPill';
import { useCardDelivery } from '../../product-cards/card/useCardDelivery';
import { ProductPrice } from '../ProductPrice';
import { canBeBought } from '../purchase/purchaseRules';

const { colors } = theme;
/**
 * Shared by the deal badge and the "NOT RANGED" badge to keep their text alike. On the deal badge
 * it is spread last, so it wins over a text size or font that the badge brings itself.
 */
const BADGE_TEXT = { textSize: 16, fontFamily: Fonts.OpenSansExtraBold800 };

interface ProductSummaryProps {
  product: Product;
  /** It decides the way of delivery. */
  quantity: number;
  /**
   * Set when a placed order is being changed; it reaches the delivery lookup and the deal's detail
   * view.
   */
  amendOrderGroupId?: string;
}

/** Name, delivery, price and deal. */
export function ProductSummary(props: ProductSummaryProps) {
  const { product, amendOrderGroupId } = props;
  const badge = getDealBadge(product, canBeBought(product));
  // The price shows only for a ranged product. One with weight options gets a second line with its
  // plain `price`, so 12.5 reads "12.50 per kilogram", while the main price comes from
  // `calculateWeightedPrice`.
  return (
    <View style={styles.summary}>
      <View style={styles.nameRow}>
        <CustomText
          value={getProductDisplayName(product)}
          accessibilityRole="header"
          headingLevel={1}
          style={styles.name}
        />
        <View>
          <Availability {...props} />
        </View>
      </View>
      {badge && <Badge {...badge} {...BADGE_TEXT} />}
      {product.ranged && (
        <View>
          <ProductPrice product={product} price={calculateWeightedPrice(product)} />
          {product.variableWeightOptions && (
            <CustomText
              value={`${product.currencySymbol ?? ''}${product.price.toFixed(2)} per kilogram`}
              style={styles.perKilogram}
            />
          )}
        </View>
      )}
      <DeliveryMechanismIndicator DigitalFulfilmentPatternId={product.fulfilmentPattern} />
      {getDealFlags(product).hasBonusBuy && <DealTerms product={product} amendOrderGroupId={amendOrderGroupId} />}
    </View>
  );
}

function Availability({ product, quantity, amendOrderGroupId }: ProductSummaryProps) {
  // The hook has to stay above the early returns, since React needs the same hooks in the same
  // order on each render.
  const delivery = useCardDelivery(product, quantity, amendOrderGroupId);
  const serviceOption = delivery.lineItemServiceOptionId;
  // The two checks split the products that cannot be bought. A ranged one that is out of stock
  // ends here; one with `ranged` false also fails `canBeBought`, but skips this line and gets the
  // badge below.
  if (!canBeBought(product) && product.ranged) return <OutOfStockPill text="Out of Stock" fontSize={14} />;
  if (!product.ranged) return <Badge {...BADGE_TEXT} text="NOT RANGED" backgroundColor={colors.black80} />;
  // From here on the product is ranged and can be bought. Without a service option there is no
  // delivery to name, so nothing is drawn.
  if (!serviceOption || !checkProductAvailability(product, true)) return null;
  // The two indicators take the time slot in different forms: the first gets the slot itself, the
  // second a finished text.
  return delivery.enableSlotDisplayV2 ? (
    <ServiceOptionIndicator serviceOption={serviceOption} timeslot={delivery.deliverySlotV2} variant="pdp" />
  ) : (
    <ShippingMethodIndicator serviceOption={serviceOption} withTimeslot timeslot={getFirstSlotText(delivery)} />
  );
}

/**
 * The link to the deal's details is dropped for a product with a Kudo savings price, but the
 * expiry date does not depend on that and can stand alone.
 */
function DealTerms({ product, amendOrderGroupId }: Omit<ProductSummaryProps, 'quantity'>) {
  const personalEndDate = useDelivery(({ catalogue }) => catalogue.offersForYou?.endDate);
  // The personal offers' end date may be missing and is passed on as it is. An empty result hides
  // the expiry line.
  const endDate = formatBonusBuyValidUntilDate(product.bonusBuy, personalEndDate);
  return (
    <View style={styles.terms}>
      {!getDealFlags(product).hasKudoSavingsPrice && (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => viewBonusBuyDetail(product, amendOrderGroupId)}
          style={styles.dealLink}
        >
          <TouchRoom />
          <CustomText value={product.bonusBuy?.longDescription} fontColor={colors.kudoSavings} style={styles.term} />
          <ChevronRightIcon size={10} color={colors.kudoSavings} />
        </TouchableOpacity>
      )}
      {!!endDate && (
        <CustomText
          value={`Deal expires ${endDate}`}
          fontColor={determinePromotionDisplayColor(product, colors.charcoalbase)}
          style={styles.term}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 12 },
  nameRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  name: { flex: 1, fontSize: 18, fontFamily: Fonts.OpenSansBold700, color: colors.charcoalDark },
  perKilogram: { fontSize: 14, fontFamily: Fonts.OpenSansBold700, color: colors.greyLightest },
  terms: { gap: 6 },
  dealLink: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  term: { flexShrink: 1, fontSize: 12, lineHeight: 16, fontFamily: Fonts.OpenSansBold700 },
});
