import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { serviceOptionId } from '../../serviceOptions';
import { lookOf } from '../../shop/slots/serviceOptionConfig';

const { colors } = theme;

interface CheckoutButtonProps {
  numberOfCarts: number;
  /** Of two deliveries, only one can go to checkout. */
  isSingle: boolean;
  /** Until then the button waits. */
  isChecked: boolean;
  disabled: boolean;
  onPress: () => void;
  canMerge: boolean;
  handleMergeCarts: () => void;
}

/** The panel at the foot of the Basket. */
export function CheckoutButton(props: CheckoutButtonProps) {
  const { numberOfCarts, isSingle, isChecked, disabled, onPress, canMerge, handleMergeCarts } = props;
  const deliveries = isSingle ? '1 Delivery' : '2 Deliveries';
  return (
    <View style={styles.ground}>
      <View style={[styles.panel, canMerge && styles.withSecondButton]}>
        {!isChecked && numberOfCarts > 0 && <WaitReason />}
        <Button
          variant="primary"
          title={numberOfCarts === 2 ? `Checkout ${deliveries}` : 'Checkout'}
          width="100%"
          height={56}
          disabled={!isChecked || disabled || !numberOfCarts}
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

/** A shorter wait needs no words. */
const LONG_WAIT_MS = 1000;

function WaitReason() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), LONG_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isShown) return null;
  return (
    <CustomText
      value="We're still checking your basket."
      textAlign="center"
      accessibilityLiveRegion="polite"
      style={styles.wait}
    />
  );
}

/** On a button that checks out one delivery. */
export function CheckoutIcon({ serviceOption, disabled }: { serviceOption: serviceOptionId; disabled?: boolean }) {
  const { icon: Icon } = lookOf(serviceOption);
  return <Icon size={20} color={disabled ? colors.greyLightest : colors.white} />;
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.skyLight },
  panel: {
    paddingVertical: 12,
    paddingHorizontal: theme.margin,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 8px rgba(22, 28, 35, 0.08)',
  },
  withSecondButton: { paddingBottom: 0 },
  wait: { marginBottom: 8, fontSize: 14, color: colors.greyLighter },
});
