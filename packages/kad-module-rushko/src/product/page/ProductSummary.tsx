/*
 * Shows the top part of a product's page: name, availability, deal badge, price and deal terms.
 * The product decides which parts appear, and a product that isn't ranged loses its price. The
 * quantity matters only to the availability, which asks for the delivery of that many. The id of
 * an order being amended goes to that same question and to the deal's page.
 */
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { formatBonusBuyValidUntilDate, getDealFlags } from '../../catalogue/bonusBuy';
import { Badge, getDealBadge, OutOfStockPill } from '../../catalogue/card/badges';
import { getFirstSlotText } from '../../catalogue/card/DeliveryPill';
import { useCardDelivery } from '../../catalogue/card/useCardDelivery';
import { calculateWeightedPrice } from '../../catalogue/prices';
import { checkProductAvailability, getProductDisplayName, type Product } from '../../catalogue/product';
import { determinePromotionDisplayColor } from '../../catalogue/promotionColor';
import { viewBonusBuyDetail } from '../../catalogue/viewBonusBuyDetail';
import { DeliveryMechanismIndicator } from '../../digital/DeliveryMechanismIndicator';
import { ChevronRightIcon } from '../../icons/kitIcons';
import { ServiceOptionIndicator } from '../../slots/badges/ServiceOptionIndicator';
import { ShippingMethodIndicator } from '../../slots/badges/ShippingMethodIndicator';
import { useDelivery } from '../../store';
import { ProductPrice } from '../ProductPrice';
import { isInStock } from '../purchase/purchaseRules';

const { colors } = theme;
/**
 * Spread after the deal badge's own props, so this size and font win over those that the badge
 * brings.
 */
const BADGE_TEXT = { textSize: 16, fontFamily: Fonts.OpenSansExtraBold800 };

interface ProductSummaryProps {
  product: Product;
  /** It decides the way of delivery. */
  quantity: number;
  /**
   * Set while the customer is changing an existing order; it is only passed on here.
   */
  amendOrderGroupId?: string;
}

/** Name, delivery, price and deal. */
export function ProductSummary(props: ProductSummaryProps) {
  const { product, amendOrderGroupId } = props;
  const badge = getDealBadge(product, isInStock(product));
  // For a product with weight options the main price is the weighted one, and the line under it
  // gives `product.price` per kilogram: 89.9 with the symbol "R" reads "R89.90 per kilogram". A
  // missing symbol is simply left out.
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

/**
 * One of four outcomes, tested in order: out of stock, not ranged, nothing, or the way of
 * delivery.
 */
function Availability({ product, quantity, amendOrderGroupId }: ProductSummaryProps) {
  // It stands above the early returns because React needs the same hooks in the same order on
  // every render.
  const delivery = useCardDelivery(product, quantity, amendOrderGroupId);
  const serviceOption = delivery.lineItemServiceOptionId;
  // Being unranged outranks being out of stock: a product that is both fails this test and gets
  // the "NOT RANGED" badge from the next.
  if (!isInStock(product) && product.ranged) return <OutOfStockPill text="Out of Stock" fontSize={14} />;
  if (!product.ranged) return <Badge {...BADGE_TEXT} text="NOT RANGED" backgroundColor={colors.black80} />;
  // Without a service option, or for a product that can't be had, there is no delivery to promise,
  // so the place stays empty.
  if (!serviceOption || !checkProductAvailability(product, true)) return null;
  // The two indicators take different slots: the first gets the slot itself, the second a text
  // made from the delivery.
  return delivery.enableSlotDisplayV2 ? (
    <ServiceOptionIndicator serviceOption={serviceOption} timeslot={delivery.deliverySlotV2} variant="pdp" />
  ) : (
    <ShippingMethodIndicator serviceOption={serviceOption} withTimeslot timeslot={getFirstSlotText(delivery)} />
  );
}

/**
 * The two lines are independent: a Kudo savings deal shows no link but can still show its expiry,
 * and a deal without an end date shows just the link.
 */
function DealTerms({ product, amendOrderGroupId }: Omit<ProductSummaryProps, 'quantity'>) {
  // Undefined until there are personal offers; the formatter gets it along with the product's own
  // deal.
  const personalEndDate = useDelivery(({ catalogue }) => catalogue.offersForYou?.endDate);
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
          <CustomText
            value={product.bonusBuy?.longDescription}
            fontColor={colors.brindleKudoSavingsOrange}
            style={styles.term}
          />
          <ChevronRightIcon size={10} color={colors.brindleKudoSavingsOrange} />
        </TouchableOpacity>
      )}
      {!!endDate && (
        <CustomText
          value={`Deal expires ${endDate}`}
          fontColor={determinePromotionDisplayColor(product, colors.charcoalBaseGrey)}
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
