import type { ScreenProps } from 'kad-engine';
import { ScreenWrapper } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { FeatureFlags } from '../constants';
import { ReactivateKsPlusModal } from '../plan/manage/ReactivateKsPlusModal';
import { KudoSavingsPlusNoneMember } from '../plan/offer/KudoSavingsPlusNoneMember';
import { useCurrentPlan } from '../plan/useCurrentPlan';
import { useKsPlusUpgradeFlow } from '../plan/useKsPlusUpgradeFlow';
import { useIsKsPlusSubscriber, useKsPlusSubscriptionStatus } from '../plan/useSubscriptionStatus';
import { useFeatureFlag } from '../profile';
import { KsHome } from './dashboard/KsHome';
import { KudoSavings } from './tabs/KudoSavings';
import { KudoSavingsPlusLanding } from './tabs/KudoSavingsPlusLanding';
import { KudoSavingsTabs } from './tabs/KudoSavingsTabs';

/** The dashboard, or without its flag the older home with two tabs. */
export function Home({ route }: ScreenProps<'module-kudo-savings-Home'>) {
  useCurrentPlan();
  const hasDashboard = useFeatureFlag(FeatureFlags.EnableZephor);
  const isKsPlusSubscriber = useIsKsPlusSubscriber();
  const [isPlanTab, setIsPlanTab] = useState(route.params?.isActive ?? isKsPlusSubscriber);
  const upgrade = useKsPlusUpgradeFlow({ onFallback: setIsPlanTab });

  return (
    <>
      {hasDashboard ? (
        <KsHome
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

function TabContent({ isPlanTab, startUpgrade }: { isPlanTab: boolean; startUpgrade: () => void }) {
  const { hasSubscription, isCancelled } = useKsPlusSubscriptionStatus();
  if (!isPlanTab) return <KudoSavings handleKSPlus={startUpgrade} />;
  if (!hasSubscription || isCancelled) return <KudoSavingsPlusNoneMember />;
  return <KudoSavingsPlusLanding handleKSPlus={startUpgrade} />;
}
