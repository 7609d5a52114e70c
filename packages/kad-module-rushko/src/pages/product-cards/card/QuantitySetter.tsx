import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { MinusIcon, QuickAddIcon } from '../../../icons/cardIcons';
import { PlusIcon } from '../../../icons/kitIcons';
import { getProductDisplayName, type Product } from '../../../shop/catalogue/product';
import { reportSponsoredClick } from '../../../shop/catalogue/sponsored';
import { withKeyboardDismiss } from '../../../ui/keyboard';

const { colors } = theme;

interface QuantitySetterProps {
  quantity: number;
  /** Open: minus, quantity and plus. */
  isActive?: boolean;
  /** The closed quantity badge was pressed. */
  setActive?: () => void;
  onQuickAddPress?: () => void;
  onIncreasePress?: () => void;
  onDecreasePress?: () => void;
  /** A closed setter then shows nothing at all. */
  disableAdd?: boolean;
  disableRemove?: boolean;
  /** For the test ids. */
  productId?: string;
  /** For the buttons' labels. */
  productName?: string;
}

/** A quick-add button, a quantity badge or a stepper. The caller keeps the quantity and whether it is open. */
export function QuantitySetter(props: QuantitySetterProps) {
  const { quantity, isActive, disableAdd, disableRemove, productId, productName } = props;
  const label = (action: string) => (productName ? `${action}, ${productName}` : action);
  const testID = (button: string) => generateTestId(`${productId}-quantity-setter-${button}-quantity-btn`);

  if (isActive) {
    const isMinusDisabled = disableRemove || quantity === 0;
    return (
      // Takes the presses between the buttons, which would otherwise reach the card.
      <Pressable accessible={false} tabIndex={-1} onPress={() => {}} style={styles.stepper}>
        <Key
          label={label('Remove one')}
          testID={testID('decrease')}
          disabled={isMinusDisabled}
          onPress={props.onDecreasePress}
        >
          <MinusIcon size={42} color={isMinusDisabled ? colors.skyDark : colors.brindleTeal} />
        </Key>
        <View style={[styles.disc, styles.small]}>
          <CustomText
            value={quantity}
            accessibilityLabel={`Quantity ${quantity}`}
            accessibilityLiveRegion="polite"
            testID={generateTestId(`${productId}-quantity-setter-quantity`)}
            style={[styles.quantity, styles.bold]}
          />
        </View>
        <Key label={label('Add one')} testID={testID('increase')} disabled={disableAdd} onPress={props.onIncreasePress}>
          <PlusIcon size={42} color={disableAdd ? colors.skyDark : colors.brindleTeal} />
        </Key>
      </Pressable>
    );
  }

  if (disableAdd) return null;

  return (
    <View style={styles.closed}>
      {quantity > 0 ? (
        <Key label={label(`Quantity ${quantity}, change`)} onPress={props.setActive}>
          <View style={styles.disc}>
            <CustomText value={quantity} style={styles.quantity} />
          </View>
        </Key>
      ) : (
        <Key label={label('Add')} testID={testID('on-quick-add-press')} onPress={props.onQuickAddPress}>
          <QuickAddIcon size={33} color={colors.brindleHyperGreen} />
        </Key>
      )}
    </View>
  );
}

/** Every plus and minus on a sponsored product counts as a click on its advert. */
export function ProductCardQuantitySetter({
  product,
  ...setter
}: Omit<QuantitySetterProps, 'productId' | 'productName'> & { product: Product }) {
  const reporting = (handler?: () => void) => () => {
    reportSponsoredClick(product);
    handler?.();
  };
  return (
    <QuantitySetter
      {...setter}
      productId={product.id}
      productName={getProductDisplayName(product)}
      onQuickAddPress={reporting(setter.onQuickAddPress)}
      onIncreasePress={reporting(setter.onIncreasePress)}
      onDecreasePress={reporting(setter.onDecreasePress)}
    />
  );
}

interface KeyProps {
  label: string;
  testID?: string;
  disabled?: boolean;
  onPress?: () => void;
  children: ReactNode;
}

function Key({ label, onPress, children, ...button }: KeyProps) {
  return (
    <Pressable
      {...button}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={withKeyboardDismiss(onPress)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <TouchRoom />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  closed: { width: '100%', alignItems: 'flex-end', pointerEvents: 'box-none' },
  stepper: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: theme.borderRadius,
    backgroundColor: colors.skyLight,
  },
  disc: {
    minWidth: 32,
    height: 32,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.brindleTeal,
  },
  small: { minWidth: 23, height: 23 },
  quantity: { fontSize: 16, lineHeight: 22, fontFamily: Fonts.OpenSansRegular400, color: colors.white },
  bold: { fontFamily: Fonts.OpenSansBold700 },
  pressed: { opacity: 0.6 },
});
