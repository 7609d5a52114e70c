import { Button, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import type { serviceOptionId } from '../../serviceOptions';
import { lookOf } from '../../shop/slots/serviceOptionConfig';

const { colors } = theme;

interface CheckoutButtonProps {
  numberOfCarts: number;
  /** Of two deliveries, only one can go to checkout. */
  isSingle: boolean;
  disabled: boolean;
  onPress: () => void;
  canMerge: boolean;
  handleMergeCarts: () => void;
}

/** The panel at the foot of the Basket. */
export function CheckoutButton(props: CheckoutButtonProps) {
  const { numberOfCarts, isSingle, disabled, onPress, canMerge, handleMergeCarts } = props;
  const deliveries = isSingle ? '1 Delivery' : '2 Deliveries';
  return (
    <View style={styles.ground}>
      <View style={[styles.panel, canMerge && styles.withSecondButton]}>
        <Button
          variant="primary"
          title={numberOfCarts === 2 ? `Checkout ${deliveries}` : 'Checkout'}
          width="100%"
          height={56}
          disabled={disabled || !numberOfCarts}
          onPress={onPress}
        />
        {canMerge && (
          <Button
            title="Combine Deliveries"
            width="100%"
            height={48}
            buttonColor="transparent"
            titleColor={colors.charcoalbase}
            fontFamily={Fonts.OpenSansBold700}
            onPress={handleMergeCarts}
          />
        )}
      </View>
    </View>
  );
}

/** On a button that checks out one delivery. */
export function CheckoutIcon({ serviceOption, disabled }: { serviceOption: serviceOptionId; disabled?: boolean }) {
  const { icon: Icon } = lookOf(serviceOption);
  return <Icon size={20} color={disabled ? colors.greyLightest : colors.coreWhite} />;
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.skyLight },
  panel: {
    paddingVertical: 12,
    paddingHorizontal: theme.margin,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.coreWhite,
    boxShadow: '0 -2px 8px rgba(22, 28, 35, 0.08)',
  },
  withSecondButton: { paddingBottom: 0 },
});
