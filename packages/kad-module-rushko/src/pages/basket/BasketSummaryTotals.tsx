import { getFormattedAmount, pluralize } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_PRICE_FACTOR } from '../../constants';
import { BasketPresentation } from '../../customer/cart/constants';
import { getBasketSize } from '../../customer/cart/lineItems';
import { getNumberOfDeliveries } from '../../customer/cart/rules/carts';
import { calculateBasketSavings } from '../../customer/cart/totals';
import { useDelivery } from '../../store';
import { InfoButton } from './InfoButton';

const { colors } = theme;

const looks = {
  [BasketPresentation.Default]: { testID: 'default', large: 18, small: 14, icon: 20, direction: 'row' },
  [BasketPresentation.BasketSummaryIsland]: {
    testID: 'basket-summary-island',
    large: 16,
    small: 12,
    icon: 16,
    direction: 'row-reverse',
  },
} as const;

interface BasketSummaryTotalsProps {
  variant: BasketPresentation;
  handleInfoIconPress: () => void;
}

export function BasketSummaryTotals({ variant, handleInfoIconPress }: BasketSummaryTotalsProps) {
  const cart = useDelivery((delivery) => delivery.cart);
  const { testID, large, small, icon, direction } = looks[variant];
  const isTotalFirst = direction === 'row-reverse';
  const deliveries = getNumberOfDeliveries(cart);
  const items = getBasketSize(cart.sixtyMinCart) + getBasketSize(cart.oneDayCart);
  const { totalSavings } = calculateBasketSavings(cart.sixtyMinCart, cart.oneDayCart);

  return (
    <View testID={`basket-summary-totals-${testID}`} style={styles.block}>
      <CustomText value="MY BASKET" accessibilityRole="header" headingLevel={1} style={styles.heading} />
      {cart.haveCartsLoaded && (
        <View style={[styles.figures, { flexDirection: direction }]}>
          <View style={isTotalFirst && styles.atEnd}>
            <CustomText
              value={`${deliveries} ${deliveries === 1 ? 'Delivery' : 'Deliveries'}`}
              fontSize={large}
              style={styles.figure}
            />
            <CustomText value={`${items} ${pluralize('item', items)}`} fontSize={small} fontColor={colors.greyLight} />
          </View>
          <View style={!isTotalFirst && styles.atEnd}>
            <CustomText value={`Total ${getFormattedAmount(cart.cartTotal)}`} fontSize={large} style={styles.figure} />
            {Math.round(totalSavings) > 0 && (
              <View style={styles.savings}>
                <CustomText
                  value={`You save ${getFormattedAmount(totalSavings / DEFAULT_PRICE_FACTOR)}`}
                  fontSize={small}
                  fontFamily={Fonts.OpenSansSemiBold600}
                  fontColor={colors.specialRed}
                />
                <InfoButton
                  label="How your savings are calculated"
                  size={icon}
                  color={colors.specialRed}
                  onPress={handleInfoIconPress}
                />
              </View>
            )}
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, padding: theme.margin, backgroundColor: colors.white },
  heading: { fontSize: 28, fontFamily: Fonts.OpenSansExtraBold800, color: colors.charcoalbase },
  // Keeps the room of the savings, so that the lines don't move when a tap earns or loses them.
  figures: { minHeight: 46, justifyContent: 'space-between', gap: 8 },
  figure: { fontFamily: Fonts.OpenSansBold700, color: colors.charcoalbase },
  atEnd: { alignItems: 'flex-end' },
  savings: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
