import { CustomText, Fonts, startMotion, theme } from 'kad-ui-library';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SubscriptionStatus } from '../../constants';
import { LeftBanner } from '../../icons/membership';
import { Bold, RichText } from '../../ui/RichText';
import { Switch } from './Switch';

const { colors } = theme;

interface InstoreDiscountProps {
  redeemed: boolean;
  enabled: boolean;
  /** "2 December"; without it the sentence that names it is left out. */
  nextRedeemableDate?: string;
  subscriptionStatus?: string;
  /** Switch and fill move at once, and follow `enabled` again when this has settled. */
  onToggle: (enable: boolean) => Promise<unknown>;
}

export function InstoreDiscount({ onToggle, ...state }: InstoreDiscountProps) {
  const { redeemed, enabled } = state;
  const [requested, setRequested] = useState<boolean>();
  const isOn = requested ?? enabled;
  const toggle = async (enable: boolean) => {
    if (requested !== undefined) return;
    setRequested(enable);
    await onToggle(enable);
    setRequested(undefined);
  };

  const title = enabled ? 'Your 10% In-Store Saving is Active' : 'Activate Your 10% In-Store Saving';
  const bold = { fontSize: 13, lineHeight: 16, fontFamily: Fonts.OpenSansBold700 };
  return (
    <View>
      <View style={[styles.card, redeemed && styles.redeemed]}>
        <Fill isOn={isOn} />
        <View>
          <LeftBanner />
        </View>
        {redeemed ? (
          <View accessible style={styles.title}>
            <CustomText {...bold} value="Your monthly 10% in-store saving" fontColor={colors.greyLightest} />
            <CustomText {...bold} value="has been redeemed" fontColor={colors.greyLightest} />
          </View>
        ) : (
          <>
            <CustomText {...bold} value={title} fontColor={colors.charcoalDark} style={styles.title} />
            <Switch label="10% in-store discount" status={isOn} onChangeSwitch={toggle} />
          </>
        )}
      </View>
      <RichText style={styles.description}>{describe(state)}</RichText>
    </View>
  );
}

function describe(state: Omit<InstoreDiscountProps, 'onToggle'>): ReactNode {
  const { redeemed, enabled, nextRedeemableDate, subscriptionStatus } = state;
  const date = nextRedeemableDate && <Bold>{nextRedeemableDate}</Bold>;
  if (redeemed && subscriptionStatus === SubscriptionStatus.Active) {
    return (
      <>
        {date && <>Your next discount will be available from {date}. </>}
        Remember to activate next month's discount for that next big in-store shop.
      </>
    );
  }
  if (redeemed) {
    return (
      <>
        Your 10% in-store benefit remains inactive as long as your Kudo Savings Plus plan is stopped.
        {date && <> You can reactivate your plan on {date}.</>}
      </>
    );
  }
  if (enabled) {
    return 'Tap to DEACTIVATE your in-store shop benefit if you do not want to use it for your next in-store shop.';
  }
  return (
    <>
      <Bold>Activate this monthly benefit to save up to R200</Bold> on your next in-store shop. Limited to 1 per month.
      Remember to use this benefit for those big in-store visits to maximize your savings.
    </>
  );
}

/** Slides in from the left while the discount is on. */
function Fill({ isOn }: { isOn: boolean }) {
  const { width } = useWindowDimensions();
  const toValue = isOn ? 0 : -width;
  const [translateX] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    const slide = Animated.timing(translateX, { toValue, duration: 300, useNativeDriver: Platform.OS !== 'web' });
    return startMotion(slide, () => translateX.setValue(toValue));
  }, [translateX, toValue]);
  return <Animated.View style={[styles.fill, { transform: [{ translateX }] }]} />;
}

const styles = StyleSheet.create({
  card: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingRight: 14,
    overflow: 'hidden',
    borderRadius: 15,
    backgroundColor: colors.brindleKudoSavingsPlusLlight,
  },
  redeemed: { backgroundColor: colors.skyLighter },
  fill: { position: 'absolute', inset: 0, backgroundColor: colors.brindleKudosavingsPlus },
  title: { flex: 1 },
  description: { marginVertical: 8, fontSize: 12, lineHeight: 17, color: colors.black },
});
