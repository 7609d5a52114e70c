/*
 * Stacks the banner with the lifetime savings, an upgrade offer when the subscription status calls
 * for one, and the navigation items. The amount is read from the store, while a press on the offer
 * goes up through `handleKSPlus`, so the tab starts no flow itself.
 */
import { useStoreState } from 'kad-engine';
import { StyleSheet, View } from 'react-native';
import { wholeRands } from '../../format/money';
import { KudoSavingsPlusBanner } from '../../plan/offer/KudoSavingsPlusBanner';
import { useKsPlusSubscriptionStatus } from '../../plan/useSubscriptionStatus';
import { KS_HOME_COPY } from '../copy';
import { BannerCard, KSBanner } from './BannerCard';
import { NavItemsSection } from './NavItemsSection';

/** The older home's tab of the free programme. */
export function KudoSavings({ handleKSPlus }: { handleKSPlus: () => void }) {
  // Undefined while the profile has no lifetime savings, and handed to `wholeRands` in that state
  // too.
  const saved = useStoreState(({ auth }) => auth.userProfile.lifeTimeSavings?.lifetimeSavingsAmount);
  // `canReactivate` changes only the wording of the button, as both wordings call the same
  // handler.
  const { showUpgradeBanner, canReactivate } = useKsPlusSubscriptionStatus();
  return (
    <View style={styles.tab}>
      <BannerCard
        background={<KSBanner />}
        headerText={KS_HOME_COPY.savingsLabel}
        amount={wholeRands(saved)}
        footerText="since joining"
      />
      {showUpgradeBanner && (
        <KudoSavingsPlusBanner
          kudoSavingsPlusBannerButtonText={canReactivate ? 'Reactivate' : 'Tell Me More'}
          handleKSPlus={handleKSPlus}
        />
      )}
      <NavItemsSection />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: 16, paddingHorizontal: 15, paddingBottom: 24 },
});
