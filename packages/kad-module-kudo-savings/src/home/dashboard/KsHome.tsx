/*
 * Lays out the dashboard as a gradient, a scrolling hero and a white sheet with the cards, tiles
 * and menu. It keeps no state of its own: the balance, the notice and the plan's flags come in as
 * props and are handed down. Two local handlers serve the balance card, one leading to the
 * vouchers and the other opening a dialog.
 */
import { ask, generateTestId, safeNavigate } from 'kad-engine';
import { LinearGradient } from 'kad-platform/linear-gradient';
import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getScreenGradient } from '../../colors';
import { type KsPlusBannerVariant, VoucherBrand } from '../../constants';
import { KsPlusUpgradeBanner } from '../../plan/offer/KsPlusUpgradeBanner';
import { PurseletBalanceCard } from '../../purselet/balanceCards';
import { PayWithPurseletExplainer } from '../../purselet/PayWithPurseletExplainer';
import { KS_HOME_COPY } from '../copy';
import { KsNavigationMenu } from './KsNavigationMenu';
import { KsQuickActions } from './KsQuickActions';
import { KsSavingsHero } from './KsSavingsHero';

interface KsHomeProps {
  /** Of the Purselet; undefined until it is known. */
  balance?: string;
  /** Stands over the rest when something could not be loaded. */
  notice?: ReactNode;
  /**
   * Picks the gradient and the hero's variant, and the menu needs it for its subscription row.
   */
  isKsPlusSubscriber: boolean;
  /**
   * Goes to the menu alone, where it can hide the subscription row.
   */
  isNonRenewing: boolean;
  showKSPlusBanner: boolean;
  /**
   * Has an effect only while `showKSPlusBanner` is true.
   */
  bannerVariant: KsPlusBannerVariant;
  onUpgradeKSPlus: () => void;
}

export function KsHome({
  balance,
  notice,
  isKsPlusSubscriber,
  isNonRenewing,
  showKSPlusBanner,
  bannerVariant,
  onUpgradeKSPlus,
}: KsHomeProps) {
  const { bottom } = useSafeAreaInsets();

  // Sends a brand along with the balance, whereas the vouchers tile of `KsQuickActions` opens the
  // same screen with the balance alone.
  const payInStore = () => safeNavigate('module-kudo-savings-MyVouchers', { brand: VoucherBrand.Purselet, balance });
  // The explainer is created at the press with the balance of that render.
  const explainPayingOnline = () =>
    ask({ bodyContent: <PayWithPurseletExplainer balance={balance} />, primary: [KS_HOME_COPY.gotIt] });

  // The gradient is absolute and comes before the scroll view, so it is painted behind it. The
  // sheet grows with the content area, which carries the white down to the bottom on a short page.
  return (
    <View style={styles.screen} testID={generateTestId('ks-home')}>
      <LinearGradient {...getScreenGradient(isKsPlusSubscriber)} style={styles.gradient} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <KsSavingsHero isKsPlusSubscriber={isKsPlusSubscriber} />
        <View style={[styles.sheet, { paddingBottom: 24 + bottom }]}>
          {notice}
          <PurseletBalanceCard balance={balance} onPayInStore={payInStore} onPayOnline={explainPayingOnline} />
          <KsQuickActions balance={balance} />
          {showKSPlusBanner && <KsPlusUpgradeBanner variant={bannerVariant} onPress={onUpgradeKSPlus} />}
          <KsNavigationMenu isNonRenewing={isNonRenewing} isKsPlusSubscriber={isKsPlusSubscriber} />
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The inline `paddingBottom` overrides the sheet's `padding` on that edge: an inset of 34 gives
 * 58, no inset gives 24.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  gradient: { position: 'absolute', top: 0, left: 0, right: 0, height: '50%', pointerEvents: 'none' },
  content: { flexGrow: 1 },
  sheet: {
    flexGrow: 1,
    gap: 16,
    padding: 16,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: theme.colors.white,
  },
});
