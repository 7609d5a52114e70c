import { safeNavigate } from 'kad-engine';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FeatureFlags, KsPlusBannerVariant } from '../constants';
import { addDaysToDate, convertDateString, formatDate } from '../format/dates';
import { useCustomerFlag } from '../profile';
import { Bold, DialogText } from '../ui/RichText';
import { KS_PLUS_STOP_PLAN_COPY } from './copy';
import { askAboutPlan } from './planDialog';
import { useKsPlusSubscriptionStatus } from './useSubscriptionStatus';

/** What the plan's banners do. The screen also places `ReactivateKsPlusModal`. */
export function useKsPlusUpgradeFlow({ onFallback }: { onFallback?: (argument: boolean) => void } = {}) {
  const { canReactivate, isCancelled, isNonRenewing, isKsPlusSubscriber, showUpgradeBanner, subscription } =
    useKsPlusSubscriptionStatus();
  const hasOfferScreen = useCustomerFlag(FeatureFlags.EnableZephor);
  const [isReactivateModalVisible, setIsReactivateModalVisible] = useState(false);

  const closeReactivateModal = () => setIsReactivateModalVisible(false);

  const confirmReactivate = () => {
    closeReactivateModal();
    safeNavigate('module-kudo-savings-Payment');
  };

  const startUpgrade = (fallbackArgument = true) => {
    if (isCancelled) setIsReactivateModalVisible(true);
    else if (isNonRenewing) tellWhenToReactivate(convertDateString(subscription?.currentTermEnd));
    else if (hasOfferScreen) safeNavigate('module-kudo-savings-KsPlusSignupInfo');
    else onFallback?.(fallbackArgument);
  };

  return {
    bannerVariant: canReactivate ? KsPlusBannerVariant.Reactivate : KsPlusBannerVariant.Upgrade,
    canReactivate,
    isCancelled,
    isNonRenewing,
    isKsPlusSubscriber,
    showUpgradeBanner,
    subscription,
    isReactivateModalVisible,
    closeReactivateModal,
    confirmReactivate,
    startUpgrade,
  };
}

function tellWhenToReactivate(termEnd: string | 0) {
  const { cannotReactivateTitle, cannotReactivateBenefits, cannotReactivateRetry } = KS_PLUS_STOP_PLAN_COPY;
  askAboutPlan({
    title: (
      <DialogText role="heading" style={styles.title}>
        <Bold>{cannotReactivateTitle.replace('your ', 'your\n')}</Bold>
      </DialogText>
    ),
    bodyContent: termEnd ? (
      <>
        <DialogText>
          {`${cannotReactivateBenefits}\n`}
          <Bold>{`${formatDate(termEnd)}.`}</Bold>
        </DialogText>
        <DialogText style={styles.retry}>
          {cannotReactivateRetry} <Bold>{formatDate(addDaysToDate(termEnd, 1))}</Bold>.
        </DialogText>
      </>
    ) : undefined,
    primary: ['Got it'],
  });
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 0, fontSize: 18, lineHeight: 24 },
  retry: { marginTop: 16 },
});
