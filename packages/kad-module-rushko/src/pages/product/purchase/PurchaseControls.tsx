/*
 * Draws the quantity stepper and the basket button side by side, and the bar that can hold them at
 * the foot of the page. Neither part keeps state: quantity, title and permissions come from the
 * `purchase` object.
 */
import { generateTestId } from 'kad-engine';
import { Button, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Product } from '../../../shop/catalogue/product';
import { QuantitySetter } from '../../product-cards/card/QuantitySetter';
import type { Purchase } from './usePurchase';

const { colors } = theme;

/**
 * Since all state is in `purchase`, the page can show this twice, and a press in one copy shows in
 * the other. Separate calls of the hook would let the two quantities drift apart.
 */
export function PurchaseControls({ product, purchase }: { product: Product; purchase: Purchase }) {
  return (
    <View style={styles.row}>
      <View style={[styles.half, styles.stepper]}>
        <QuantitySetter
          isActive
          productId={product.id}
          quantity={purchase.quantity}
          disableAdd={!purchase.canIncrease}
          disableRemove={!purchase.canDecrease}
          onIncreasePress={purchase.increase}
          onDecreasePress={purchase.decrease}
        />
      </View>
      <View style={styles.half}>
        <Button
          variant="ecommerce"
          title={purchase.title}
          testID={generateTestId('handle-add-to-basket-pdp-btn')}
          disabled={!purchase.canConfirm}
          onPress={purchase.confirm}
        />
      </View>
    </View>
  );
}

/**
 * Only the frame; its border is open at the bottom, where it meets the page's edge.
 */
export function PurchaseFooter({ children }: { children: ReactNode }) {
  return <View style={styles.footer}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  stepper: { justifyContent: 'center', borderRadius: theme.borderRadius, backgroundColor: colors.skyLight },
  footer: {
    padding: theme.padding,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: colors.skyLight,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
});
