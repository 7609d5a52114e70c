import type { BonusBuy } from 'kad-contracts/catalogue';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { Drawing, Line } from 'kad-ui-library/artwork';
import { Pressable, StyleSheet } from 'react-native';
import {
  BonusBuyMemberTypeCodes,
  BonusBuyOfferTypeCodes,
  isPersonalOffer,
  isWordedDeal,
} from '../../../shop/catalogue/bonusBuy';
import { getBonusBuyHeading } from '../../../shop/catalogue/dealText';
import type { Product } from '../../../shop/catalogue/product';
import { determinePromotionDisplayColor } from '../../../shop/catalogue/promotionColor';
import { viewBonusBuyDetail } from '../../../shop/catalogue/viewBonusBuyDetail';

/** The deal or promotion above a result row. Only a deal with a page of its own can be pressed. */
export function DealStrip({ product }: { product: Product }) {
  const { bonusBuy, isOnPromotion, price } = product;
  const heading = (bonusBuy || isOnPromotion) && getBonusBuyHeading(bonusBuy, price);
  if (!heading) return null;
  const color = determinePromotionDisplayColor(product, theme.colors.specialRed);
  const hasPage = isWordedDeal(bonusBuy);
  return (
    <Pressable
      accessibilityRole={hasPage ? 'button' : undefined}
      disabled={!hasPage}
      onPress={() => viewBonusBuyDetail(product)}
      style={styles.strip}
    >
      <Drawing viewBox="0 0 24 24">
        <Line d={glyphOf(bonusBuy)} stroke={color} />
      </Drawing>
      <CustomText value={heading} fontColor={color} style={styles.heading} />
    </Pressable>
  );
}

const STAR = 'M12 3.5l2.6 5.5 6 .8-4.4 4.1 1.1 6-5.3-2.9-5.3 2.9 1.1-6L3.4 9.8l6-.8z';
const LOYALTY_CARD = 'M5 6h14a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2zm2 8h4';
const PRICE_TAG = 'M4 4h7.5l8.5 8.5-7.5 7.5L4 11.5zm4.5 4.5h0';

function glyphOf(deal?: BonusBuy) {
  const offer = deal?.offerType?.code;
  const isForThisCustomer = offer === BonusBuyOfferTypeCodes.ForYou || offer === BonusBuyOfferTypeCodes.Targeted;
  if (isPersonalOffer(deal) && isForThisCustomer) return STAR;
  return deal?.memberType?.code === BonusBuyMemberTypeCodes.KudoSavings ? LOYALTY_CARD : PRICE_TAG;
}

const styles = StyleSheet.create({
  strip: { paddingTop: 8, paddingHorizontal: theme.margin, flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { flexShrink: 1, fontSize: 14, fontFamily: Fonts.OpenSansBold700 },
});
