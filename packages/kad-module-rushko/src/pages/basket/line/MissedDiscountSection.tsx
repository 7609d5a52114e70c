/*
 * Draws a row that leads to a deal's detail page, with a badge worded after the first product of
 * that deal. The row appears at once and does not wait for the products to load. A press passes on
 * the deal, store and service option, together with the placed order if one is being changed.
 */
import { safeNavigate, useLoad } from 'kad-engine';
import { CustomText, Fonts, Touchable, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DealIcon } from '../../../icons/basketIcons';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { isWordedDeal } from '../../../shop/catalogue/bonusBuy';
import { loadDealProducts } from '../../../shop/catalogue/lookups';
import { Badge } from '../../product-cards/card/badges';

const ORANGE = theme.colors.kudoSavings;

interface MissedDiscountSectionProps {
  bonusBuyId: string;
  storeId?: string;
  serviceOptionId?: string;
  orderGroupId?: string;
}

/** Leads to the deal of which the lines below hold only a part. */
export function MissedDiscountSection({ orderGroupId, ...deal }: MissedDiscountSectionProps) {
  // `orderGroupId` stays out of `deal` because the detail page receives it under another name,
  // `amendOrderGroupId`.
  const { bonusBuyId, storeId, serviceOptionId } = deal;
  // The key holds every value the load depends on; one left out could let two deals or stores
  // share a result. Without a store an empty list is passed.
  const { data: products } = useLoad(['missed-deal', bonusBuyId, storeId, serviceOptionId], () =>
    loadDealProducts(bonusBuyId, storeId ? [storeId] : [], serviceOptionId),
  );
  return (
    <Touchable
      accessibilityLabel="Complete your deal"
      onPress={() => safeNavigate('kad-module-rushko-BonusBuyDetail', { ...deal, amendOrderGroupId: orderGroupId })}
      activeOpacity={0.6}
      style={styles.row}
    >
      <DealIcon />
      <View>
        <Badge
          text={isWordedDeal(products?.[0]?.bonusBuy) ? 'BUNDLE DEAL' : 'SAVE'}
          textSize={11}
          backgroundColor={ORANGE}
        />
      </View>
      <CustomText value="Complete your deal" textTransform="uppercase" style={styles.text} />
      <ChevronRightIcon size={12} color={ORANGE} />
    </Touchable>
  );
}

/**
 * The negative margin pulls the line below up by 8, and `zIndex` keeps this row on top where the
 * two overlap.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, marginBottom: -8, flexDirection: 'row', alignItems: 'center', gap: 6, zIndex: 1 },
  text: { flex: 1, textAlign: 'right', fontSize: 12, fontFamily: Fonts.OpenSansBold700, color: ORANGE },
});
