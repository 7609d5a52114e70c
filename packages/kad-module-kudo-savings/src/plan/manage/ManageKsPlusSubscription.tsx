/*
 * Shows members the menu for running their plan. ForMembers wraps the hub, which picks between a
 * single reactivate row and the full list of actions, depending on the customer flag for promo
 * codes and the subscription status. Rows navigate elsewhere, start the stop flow or open the
 * billing date sheet, whose visibility is kept in local state.
 */
import { safeNavigate } from 'kad-engine';
import { ScreenWrapper } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatureFlags } from '../../constants';
import { linkNewBankCard } from '../../destinations';
import { formatDate } from '../../format/dates';
import { KS_HOME_COPY } from '../../home/copy';
import { KudoSavingsPlusFull } from '../../icons/membership';
import {
  ManageKsPlusBillingDateIcon,
  ManageKsPlusLinkBankCardIcon,
  ManageKsPlusPromoCodesIcon,
  ManageKsPlusStopPlanIcon,
} from '../../icons/planIcons';
import { useCustomerFlag } from '../../profile';
import { ScreenBodyTitle } from '../../ui/ScreenBodyTitle';
import { KS_PLUS_STOP_PLAN_COPY } from '../copy';
import { ForMembers } from '../ForMembers';
import { askAboutPlan } from '../planDialog';
import { useKsPlusSubscriptionStatus } from '../useSubscriptionStatus';
import { ChangeBillingDateModal } from './ChangeBillingDateModal';
import { PlanMenuRow } from './PlanMenuRow';
import { useStopMyPlanFlow } from './useStopMyPlanFlow';

export function ManageKsPlusSubscription() {
  return (
    <ScreenWrapper>
      <ScreenBodyTitle title={'Manage KS+\nSubscription'} />
      <ForMembers>
        <ManageKsPlusHub />
      </ForMembers>
    </ScreenWrapper>
  );
}

function ManageKsPlusHub() {
  // With the flag off, the full list shows whatever the status is, without the promo codes row,
  // and reactivating is not offered here. With it on, the status decides between the two menus.
  const hasPromoCodes = useCustomerFlag(FeatureFlags.EnablePromoCodes);
  const { isNonRenewing, shouldShowReactivateOnly, scheduledCancellationDate } = useKsPlusSubscriptionStatus();
  const { handleStopMyPlan } = useStopMyPlanFlow();
  const [isChoosingDay, setIsChoosingDay] = useState(false);

  // A plan that is not renewing still runs to its end, so the customer is told when to try again
  // instead of being sent to pay. In the other cases the row leads to the payment screen.
  const reactivate = () =>
    isNonRenewing ? tellThatPlanStillRuns(scheduledCancellationDate) : safeNavigate('module-kudo-savings-Payment');

  return (
    <View style={styles.rows}>
      {hasPromoCodes && shouldShowReactivateOnly ? (
        <PlanMenuRow
          icon={<KudoSavingsPlusFull width={32} height={26} />}
          label="Reactivate Subscription"
          onPress={reactivate}
          testID="manage-ksplus-reactivate-subscription"
        />
      ) : (
        <>
          <PlanMenuRow
            icon={<ManageKsPlusLinkBankCardIcon />}
            label="Link New Bank Card"
            onPress={linkNewBankCard}
            testID="manage-ksplus-link-bank-card"
          />
          {hasPromoCodes && (
            <PlanMenuRow
              icon={<ManageKsPlusPromoCodesIcon />}
              label="Promo Codes"
              onPress={() => safeNavigate('module-kudo-savings-PromoCodes')}
              testID="manage-ksplus-promo-codes"
            />
          )}
          <PlanMenuRow
            icon={<ManageKsPlusBillingDateIcon />}
            label="Change Billing Date"
            onPress={() => setIsChoosingDay(true)}
            testID="manage-ksplus-change-billing-date"
          />
          <PlanMenuRow
            icon={<ManageKsPlusStopPlanIcon />}
            label="Stop My Plan"
            onPress={handleStopMyPlan}
            testID="manage-ksplus-stop-my-plan"
          />
        </>
      )}
      <ChangeBillingDateModal isVisible={isChoosingDay} onClosePress={() => setIsChoosingDay(false)} />
    </View>
  );
}

/**
 * Explains why reactivating has to wait. The same day serves twice: the benefits last until then,
 * and the next try is possible on it.
 */
function tellThatPlanStillRuns(termEnd?: string) {
  const { cannotReactivateTitle, cannotReactivateBenefits, cannotReactivateRetry } = KS_PLUS_STOP_PLAN_COPY;
  // Without an end date there is no day and so no message, which leaves the dialog with its title
  // and button. If formatDate gives "5 May", the text reads "Not to worry, your benefits are still
  // active until 5 May." and, after a blank line, "Please try to reactivate on 5 May."
  const day = termEnd && formatDate(termEnd);
  askAboutPlan({
    title: cannotReactivateTitle,
    message: day && `${cannotReactivateBenefits} ${day}.\n\n${cannotReactivateRetry} ${day}.`,
    primary: [KS_HOME_COPY.gotIt],
  });
}

const styles = StyleSheet.create({ rows: { gap: 8, paddingTop: 16, paddingHorizontal: 24 } });
