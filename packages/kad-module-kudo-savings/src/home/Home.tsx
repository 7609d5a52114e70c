/*
 * Draws the entry screen of the savings module and picks one of two layouts by a customer flag.
 * The plan, the lifetime savings and the Purselet balance are joined into one load, whose failure
 * becomes a single notice handed to whichever layout is shown. The reactivation modal stands
 * outside that choice, so both layouts can raise it. In the tabbed layout `isPlanTab` decides what
 * `TabContent` draws, and the upgrade flow is given its setter as well.
 */
import { joinLoads, type ScreenProps } from 'kad-engine';
import { ScreenWrapper } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { FeatureFlags } from '../constants';
import { ReactivateKsPlusModal } from '../plan/manage/ReactivateKsPlusModal';
import { KudoSavingsPlusNoneMember } from '../plan/offer/KudoSavingsPlusNoneMember';
import { useCurrentPlan } from '../plan/useCurrentPlan';
import { useKsPlusUpgradeFlow } from '../plan/useKsPlusUpgradeFlow';
import { useIsKsPlusSubscriber, useKsPlusSubscriptionStatus } from '../plan/useSubscriptionStatus';
import { useCustomerFlag } from '../profile';
import { usePurseletBalance } from '../purselet/usePurseletBalance';
import { useLifetimeSavings } from '../savings/useLifetimeSavings';
import { TryAgain } from '../ui/TryAgain';
import { useRetryQuestion } from '../ui/useRetryQuestion';
import { KsHome } from './dashboard/KsHome';
import { KudoSavings } from './tabs/KudoSavings';
import { KudoSavingsPlusLanding } from './tabs/KudoSavingsPlusLanding';
import { KudoSavingsTabs } from './tabs/KudoSavingsTabs';

/** The dashboard, or without its flag the older home with two tabs. */
export function Home({ route }: ScreenProps<'module-kudo-savings-Home'>) {
  const hasDashboard = useCustomerFlag(FeatureFlags.EnableZephor);
  // The rest pattern parts the balance from the fields of its load, so that `balanceLoad` can be
  // joined like the other two.
  const { balance, ...balanceLoad } = usePurseletBalance(hasDashboard);
  const page = joinLoads(useCurrentPlan(), useLifetimeSavings(), balanceLoad);
  useRetryQuestion(page);
  const isKsPlusSubscriber = useIsKsPlusSubscriber();
  // `??` lets only null and undefined through to the subscription: a route with `isActive: false`
  // opens the first tab even for a subscriber. The value counts on the first render alone, so a
  // later change of route or subscription does not move the tab.
  const [isPlanTab, setIsPlanTab] = useState(route.params?.isActive ?? isKsPlusSubscriber);
  const upgrade = useKsPlusUpgradeFlow({ onFallback: setIsPlanTab });

  const notice = page.failure && <TryAgain message="We couldn’t load everything." onRetry={page.reload} />;
  return (
    <>
      {hasDashboard ? (
        <KsHome
          balance={balance}
          notice={notice}
          isKsPlusSubscriber={isKsPlusSubscriber}
          isNonRenewing={upgrade.isNonRenewing}
          showKSPlusBanner={upgrade.showUpgradeBanner}
          bannerVariant={upgrade.bannerVariant}
          onUpgradeKSPlus={() => upgrade.startUpgrade(true)}
        />
      ) : (
        <ScreenWrapper>
          <ScrollView showsVerticalScrollIndicator={false}>
            <KudoSavingsTabs isActive={isPlanTab} onChangeScreen={setIsPlanTab} />
            {notice}
            <TabContent isPlanTab={isPlanTab} startUpgrade={upgrade.startUpgrade} />
          </ScrollView>
        </ScreenWrapper>
      )}
      <ReactivateKsPlusModal
        visible={upgrade.isReactivateModalVisible}
        onClose={upgrade.closeReactivateModal}
        onReactivate={upgrade.confirmReactivate}
      />
    </>
  );
}

/**
 * The free tab needs no subscription and is therefore settled first. The plan tab then waits for
 * one, and offers the plan to customers who never had it or have cancelled.
 */
function TabContent({ isPlanTab, startUpgrade }: { isPlanTab: boolean; startUpgrade: () => void }) {
  const { subscription, neverSubscribed, isCancelled } = useKsPlusSubscriptionStatus();
  if (!isPlanTab) return <KudoSavings handleKSPlus={startUpgrade} />;
  // Stays empty rather than showing an offer or a plan page before the subscription is there.
  if (!subscription) return null;
  if (neverSubscribed || isCancelled) return <KudoSavingsPlusNoneMember />;
  return <KudoSavingsPlusLanding handleKSPlus={startUpgrade} />;
}
