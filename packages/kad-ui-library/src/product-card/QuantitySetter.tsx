/*
 * Draws a stepper in one of two forms: closed, with a quick-add button or a bubble holding the
 * count, and open, with minus, count and plus. It keeps no state: a press only calls back, and
 * nothing changes on screen until the caller passes a new count or a new isActive. The labels take
 * the product's name from a prop or from the surrounding card, and the measures come from the
 * variant.
 */
import { use } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { TouchRoom } from '../accessibility/TouchRoom';
import { Fonts } from '../fonts';
import { AddIcon, SubtractIcon } from '../icons/form';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { getQuantitySetterSizeConfig, lookByVariant } from './cardSizes';
import { ProductNameContext } from './ProductNameContext';
import type { ProductCardVariant } from './productCardEnums';

export interface QuantitySetterProps {
  quantity: number;
  /** Open: minus, count and plus. */
  isActive?: boolean;
  /**
   * Called without an argument when a press on the closed form asks to open it. Nothing here asks
   * to close it again, so that is up to the caller.
   */
  setActive?: () => void;
  onIncreasePress: () => void;
  /** Needed once it is open. */
  onDecreasePress?: () => void;
  /**
   * Holds back the plus of the open form alone; the closed form does not look at it. Without a
   * number there is no limit.
   */
  maxAllowedQuantity?: number;
  /**
   * Disables the plus when open, but removes the whole control when closed.
   */
  disableAdd?: boolean;
  disableRemove?: boolean;
  /** Without it no part has a test id. */
  productId?: string;
  /** For the buttons' labels. On a product card it is known already. */
  productName?: string;
  variant?: ProductCardVariant;
}

/** Adds a product or changes its count. The caller keeps the count and whether it is open. */
export function QuantitySetter({
  quantity,
  isActive = false,
  setActive,
  onIncreasePress,
  onDecreasePress,
  maxAllowedQuantity,
  disableAdd = false,
  disableRemove = false,
  productId,
  productName,
  variant,
}: QuantitySetterProps) {
  const nameOnCard = use(ProductNameContext);
  // The prop wins over the card. An empty string counts as given, and the labels then go without a
  // name.
  const name = productName ?? nameOnCard;
  // Several cards on a screen have the same buttons, so the name tells them apart: "Add one, Milk"
  // against a bare "Add one" when no name is known.
  const label = (action: string) => (name ? `${action}, ${name}` : action);
  const look = lookOf(variant);
  const size = getQuantitySetterSizeConfig(variant);
  const testId = (part: string) => (productId ? `${productId}-quantity-setter-${part}` : undefined);

  if (isActive) {
    // The comparison also covers a count already above the limit, for instance when the limit has
    // dropped: 3 of 2 disables the plus just as 2 of 2 does. A limit of 0 is a number and
    // therefore counts.
    const isAtLimit = typeof maxAllowedQuantity === 'number' && quantity >= maxAllowedQuantity;
    const isPlusDisabled = disableAdd || isAtLimit;
    // At 0 there is nothing to take away, so the caller is not asked to go below it from here. The
    // minus stays in place, greyed, and the row keeps its shape.
    const isMinusDisabled = disableRemove || quantity === 0;
    return (
      <View style={styles.container}>
        {/* Swallows presses between the buttons, which would otherwise open the product. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          testID={testId('active-container')}
          onPress={() => {}}
          style={look.active}
        >
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={label('Remove one')}
            disabled={isMinusDisabled}
            testID={testId('decrease-quantity-btn')}
            onPress={() => onDecreasePress?.()}
            style={look.sign}
          >
            <TouchRoom />
            <Sign Icon={SubtractIcon} size={size.activeIconSize} isDisabled={isMinusDisabled} />
          </Pressable>
          <View testID={testId('active-quantity-bubble')} style={look.activeBubble}>
            <CustomText
              value={quantity}
              accessibilityLabel={`Quantity ${quantity}`}
              accessibilityLiveRegion="polite"
              testID={testId('active-quantity-text')}
              style={look.activeCount}
            />
          </View>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={label('Add one')}
            disabled={isPlusDisabled}
            testID={testId('increase-quantity-btn')}
            onPress={() => onIncreasePress()}
            style={look.sign}
          >
            <TouchRoom />
            <Sign Icon={AddIcon} size={size.activeIconSize} isDisabled={isPlusDisabled} />
          </Pressable>
        </Pressable>
      </View>
    );
  }

  // Comes after the open form on purpose of order: an open stepper must stay usable for removing
  // when adding is barred. Closed, even a count of 3 is not shown.
  if (disableAdd) return null;

  return (
    <View style={styles.container}>
      {quantity > 0 ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={label(`Quantity ${quantity}, change`)}
          testID={testId('inactive-quantity-btn')}
          onPress={() => setActive?.()}
          style={look.closed}
        >
          <TouchRoom />
          <View testID={testId('inactive-quantity-bubble')} style={look.closedBubble}>
            <CustomText value={quantity} testID={testId('inactive-quantity-text')} style={look.closedCount} />
          </View>
        </Pressable>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={label('Add')}
          testID={testId('on-quick-add-press-quantity-btn')}
          onPress={() => {
            // The caller hears of the opening first and of the addition second, and the tests
            // expect this order. One press thus leads from an empty closed control to an open one
            // with the first item, if the caller follows both calls.
            setActive?.();
            onIncreasePress();
          }}
          style={look.quickAdd}
        >
          <TouchRoom />
          <Sign Icon={AddIcon} size={size.inactiveQuickAddIconSize} />
        </Pressable>
      )}
    </View>
  );
}

interface SignProps {
  /**
   * Typed after one icon, so any other passed here, such as the minus, has to accept the same size
   * and color props.
   */
  Icon: typeof AddIcon;
  size: number;
  isDisabled?: boolean;
}

/** The icon has a wide margin and is larger than its button; without a box of its own it would shrink. */
function Sign({ Icon, size, isDisabled = false }: SignProps) {
  return (
    <View style={square(size)}>
      <Icon size={size} color={isDisabled ? colors.skyDark : colors.brindleTeal} />
    </View>
  );
}

/**
 * Has to stand above the shared styles, which read it while the module loads. The components read
 * it only when they render, so they may come earlier.
 */
const { colors } = theme;

/**
 * The container spans the card's width, yet box-none lets it take no touches itself. Beside a
 * small closed button a press goes to what lies beneath, while the button still gets its own.
 */
const styles = StyleSheet.create({ container: { width: '100%', pointerEvents: 'box-none' } });

/**
 * The const assertion keeps the literal types; as plain strings these values would not fit the
 * style types once spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const count = { fontFamily: Fonts.OpenSansBold700, color: colors.white } as const;
const square = (side: number) => ({ width: side, height: side });

/**
 * Builds the measures of both forms for a variant. Each button is a square for the finger, and
 * what is seen in it has its own size: the closed one carries a coloured bubble inside a clear
 * square, so either can change without the other. Only the quick-add button draws its border on
 * the touch square itself.
 */
const lookOf = lookByVariant((variant) => {
  const size = getQuantitySetterSizeConfig(variant);
  return StyleSheet.create({
    quickAdd: {
      ...centred,
      ...square(size.inactiveQuickAddTouchTargetSize),
      alignSelf: 'flex-end',
      paddingVertical: 2,
      borderWidth: 2,
      borderColor: colors.brindleTeal,
      borderRadius: size.inactiveQuickAddBorderRadius,
      backgroundColor: colors.white,
    },
    closed: { ...centred, ...square(size.inactiveQuantityTouchTargetSize), alignSelf: 'flex-end' },
    closedBubble: {
      ...centred,
      ...square(size.inactiveQuantityBubbleSize),
      borderRadius: size.inactiveQuantityBubbleBorderRadius,
      backgroundColor: colors.brindleTeal,
    },
    closedCount: { ...count, fontSize: size.inactiveQuantityTextSize },
    active: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: 5,
      borderRadius: size.activeContainerBorderRadius,
      backgroundColor: colors.skyLight,
    },
    sign: { ...centred, ...square(size.activeTouchTargetSize) },
    activeBubble: {
      ...centred,
      ...square(size.activeQuantityBubbleSize),
      borderRadius: size.activeQuantityBubbleBorderRadius,
      backgroundColor: colors.brindleTeal,
    },
    activeCount: { ...count, fontSize: size.activeQuantityTextSize },
  });
});
