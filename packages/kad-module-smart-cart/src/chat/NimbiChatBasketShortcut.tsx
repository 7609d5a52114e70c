/*
 * Floats a basket button over the transcript, with the cart's total, a plain label or a loading
 * indicator in it. The total comes from the delivery state, while the caller says whether a
 * refresh is running. The button gives way while the keyboard is open.
 */
import { getFormattedAmount, safeNavigate } from 'kad-engine';
import { CustomText, createLoop, Fonts, theme } from 'kad-ui-library';
import { useSyncExternalStore } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useDelivery } from '../delivery/state';
import { BasketIcon } from '../icons/chat';
import { useRestingBarHeight } from './input/NimbiChatInput';
import { NimbiLoadingResponseIndicator } from './transcript/NimbiLoadingResponseIndicator';

const { colors } = theme;
/** From the bottom of the screen. When the input bar grows, the shortcut rises with it. */
const BOTTOM_OFFSET = 112;

/** A green border fades in and out over the teal one: an opacity can move without the script thread, a colour cannot. */
const Pulse = createLoop({
  durationMs: 2400,
  times: [0, 0.125, 0.375, 0.5, 0.625, 0.875, 1],
  opacity: [0, 0.15, 0.85, 1, 0.85, 0.15, 0],
});

/**
 * Stays outside the component because useSyncExternalStore subscribes anew whenever it gets
 * another function. The events only prompt a fresh look at Keyboard.isVisible().
 */
function subscribeToKeyboard(onChange: () => void) {
  const listeners = [
    Keyboard.addListener('keyboardDidShow', onChange),
    Keyboard.addListener('keyboardDidHide', onChange),
  ];
  return () => {
    for (const listener of listeners) listener.remove();
  };
}

export function NimbiChatBasketShortcut({ isLoading }: { isLoading: boolean }) {
  const total = useDelivery(({ cart }) => cart.cartTotal);
  const isKeyboardVisible = useSyncExternalStore(subscribeToKeyboard, () => Keyboard.isVisible());
  // The button is placed within the view above the input bar, so the bar's height comes off the
  // offset: with a height of 80, it sits 112 - 80 = 32 above that view's lower edge.
  const inputBarHeight = useRestingBarHeight();
  // This has to follow the hooks, whose number and order must be the same at each render.
  if (isKeyboardVisible) return null;

  // A total of zero and a running refresh both give undefined, which drops the amount from the
  // label.
  const amount = total > 0 && !isLoading ? getFormattedAmount(total) : undefined;
  return (
    <TouchableOpacity
      testID="nimbi-chat-basket-tab-container"
      accessibilityRole="button"
      accessibilityLabel={amount ? `Basket, ${amount}` : 'Basket'}
      aria-busy={isLoading}
      activeOpacity={0.8}
      onPress={() => safeNavigate('kad-module-rushko-Basket')}
      style={[styles.shortcut, { bottom: BOTTOM_OFFSET - inputBarHeight }]}
    >
      <Pulse style={styles.pulse} />
      <BasketIcon color={colors.white} />
      {isLoading ? (
        <View testID="nimbi-chat-basket-loading-row">
          <NimbiLoadingResponseIndicator size={36} testID="nimbi-chat-basket-loading-indicator" />
        </View>
      ) : (
        <View testID={amount && 'nimbi-chat-basket-total-row'}>
          <CustomText testID={amount && 'nimbi-chat-basket-total'} value={amount ?? 'Basket'} style={styles.label} />
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * Shared, so that the pulse covers the teal border exactly: an absolute child is placed inside its
 * parent's border, and the inset of -1.5 moves it out over that border.
 */
const border = { borderRadius: 22, borderWidth: 1.5 };

const styles = StyleSheet.create({
  shortcut: {
    ...border,
    position: 'absolute',
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 14,
    borderColor: colors.brindleTeal,
    backgroundColor: colors.charcoalbase,
  },
  pulse: { ...border, position: 'absolute', inset: -border.borderWidth, borderColor: colors.brindleHyperGreen },
  label: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.white },
});
