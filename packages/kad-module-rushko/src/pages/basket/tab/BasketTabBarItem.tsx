/*
 * Draws the Basket's button in the tab bar from the delivery store and keeps its spoken label in
 * step with what is shown. The total, the savings and whether the carts have loaded decide between
 * a plain title and a filled look. A separate count of smart basket additions drives the motion:
 * it scales the texts and the icon, and swaps the still icon for the animated one. A press is
 * tracked with both cart ids before the tab's own handler runs.
 */
import {
  announceMessage,
  BottomTabId,
  formatAccessiblePrice,
  generateTestId,
  getFormattedAmount,
  handleCartEventTracking,
  lazyView,
  type TabButtonProps,
} from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useEffect } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { DEFAULT_PRICE_FACTOR } from '../../../constants';
import { calculateBasketSavings } from '../../../customer/cart/totals';
import { BasketIcon } from '../../../icons/tabIcons';
import { deliveryState, useDelivery } from '../../../store';
import { usePulse, useSmartBasketAdditions } from './usePulse';

const { colors } = theme;
const isBrowser = Platform.OS === 'web';

/**
 * Loaded apart from the tab, because it is rendered only once the count of additions is above
 * zero.
 */
const BasketAnimation = lazyView(async () => (await import('./BasketAnimation')).BasketAnimation);

/** The Basket's tab: its title while it is empty, else its total and savings. */
export function BasketTabBarItem({ isFocused, onPress }: TabButtonProps) {
  const total = useDelivery(({ cart }) => cart.cartTotal);
  const isKnown = useDelivery(({ cart }) => cart.haveCartsLoaded);
  // Divided by the price factor here, so that the savings are in the same unit as the total: both
  // go through the same formatters.
  const savings = useDelivery(
    ({ cart }) => calculateBasketSavings(cart.sixtyMinCart, cart.oneDayCart).totalSavings / DEFAULT_PRICE_FACTOR,
  );
  // The count is also the animation's `key`. Going from 1 to 2 mounts a new one, which plays from
  // its start; with an unchanged key the finished animation would stay still.
  const additions = useSmartBasketAdditions();
  const { textStyle, iconStyle } = usePulse(additions);

  // A total above zero is not shown until the carts have loaded.
  const isFilled = isKnown && total > 0;
  // Before the carts have loaded the label is the bare title, since calling the basket empty could
  // be untrue.
  const labelOfNone = isKnown ? 'Basket Empty' : BottomTabId.Basket;
  const label = isFilled ? describe(total, savings) : labelOfNone;
  // Runs when the carts become known and again whenever the label changes, so a new total or
  // saving is announced while other renders stay silent.
  useEffect(() => {
    if (isKnown) announceMessage(label, false);
  }, [isKnown, label]);

  const press = () => {
    // Read at the press and not through a hook, so the ids are current and a change of them alone
    // does not render the tab again.
    const { sixtyMinCart, oneDayCart } = deliveryState().cart;
    handleCartEventTracking(AnalyticsEventTypes.GO_TO_CART_TAB_BAR, {
      carts: { rushkoCartID: sixtyMinCart.id, oneDayCartID: oneDayCart.id },
    });
    onPress();
  };

  const color = isFocused ? colors.brindleTeal : colors.charcoalbase;
  const size = isFilled ? 18 : 20;
  return (
    <Pressable
      role="tab"
      aria-selected={isFocused}
      aria-label={isBrowser ? undefined : label}
      testID={generateTestId('bottom-tab-Basket')}
      onPress={press}
      style={styles.stretched}
    >
      {/* In a browser, a control's own label must repeat the texts in it; a picture's need not. */}
      <View {...(isBrowser && { role: 'img', 'aria-label': label })} style={styles.tab}>
        {isFilled && (
          <Animated.View style={[styles.savings, textStyle]}>
            <CustomText
              value={`SAVE ${getFormattedAmount(savings)}`}
              testID="BasketTab-SavingsTitle"
              style={styles.savingsText}
            />
          </Animated.View>
        )}
        <Animated.View style={[{ width: size, height: size }, iconStyle]}>
          {additions > 0 ? (
            <BasketAnimation key={additions} size={size} />
          ) : (
            <BasketIcon color={color} width={size} height={size} />
          )}
        </Animated.View>
        {isFilled ? (
          <Animated.View style={[styles.pill, textStyle]}>
            <CustomText value={getFormattedAmount(total)} testID="BasketTab-TotalPrice" style={styles.total} />
          </Animated.View>
        ) : (
          <CustomText value={BottomTabId.Basket} testID="BasketTab-Title" fontColor={color} style={styles.title} />
        )}
      </View>
    </Pressable>
  );
}

/**
 * The savings are left out at zero, but the space before them stays: a total of 30 gives "Basket
 * Total: 30 rand. ", with a space at the end.
 */
const describe = (total: number, savings: number) =>
  `Basket Total: ${formatAccessiblePrice(total)}. ${savings > 0 ? `Basket Savings: ${formatAccessiblePrice(savings)}` : ''}`;

const styles = StyleSheet.create({
  stretched: { alignSelf: 'stretch' },
  tab: { alignItems: 'center', justifyContent: 'flex-end', height: 56, paddingBottom: 8 },
  // Wider than the tab on a small phone, so that a large saving stays on one line.
  savings: { width: 88, marginBottom: 1 },
  savingsText: {
    fontSize: 10,
    lineHeight: 11,
    letterSpacing: -0.3,
    fontFamily: Fonts.OpenSansSemiBold600,
    color: colors.specialRed,
    textAlign: 'center',
  },
  title: { marginTop: 4, fontSize: 12, fontFamily: Fonts.OpenSansBold700 },
  pill: {
    marginTop: 2,
    marginBottom: -2,
    paddingHorizontal: 3,
    borderRadius: 4,
    backgroundColor: colors.raDerizuFauxSalmon,
  },
  total: { fontSize: 12, lineHeight: 16, fontFamily: Fonts.OpenSansBold700, color: colors.white },
});
