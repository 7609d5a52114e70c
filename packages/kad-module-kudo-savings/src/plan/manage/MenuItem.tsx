/*
 * Lists the plan's actions as rows, chosen by the subscription status. The card, billing date and
 * stop rows show while the plan is neither cancelled nor set to end; the personalised offers row
 * stays in either case. The stop row starts the shared stop flow, and the billing date row sets
 * the local state that opens the sheet.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { linkNewBankCard, openPersonalisedOffers } from '../../destinations';
import { BillingDate } from '../../icons/benefits';
import { KudoSavingsCard, ManagePayments, Stopks } from '../../icons/cards';
import { useKsPlusSubscriptionStatus } from '../useSubscriptionStatus';
import { ChangeBillingDateModal } from './ChangeBillingDateModal';
import { PlanMenuRow } from './PlanMenuRow';
import { useStopMyPlanFlow } from './useStopMyPlanFlow';

const iconSize = { width: 24, height: 24 };

/** The plan's menu in the older home. */
export function MenuItem() {
  // One of the two flags being true is enough to hide the three managing rows, so a plan that
  // still runs but will not renew cannot be stopped a second time from here.
  const { isCancelled, isNonRenewing } = useKsPlusSubscriptionStatus();
  const { handleStopMyPlan } = useStopMyPlanFlow();
  // The sheet stands outside the condition on the status, so a change of status that removes the
  // rows does not unmount it.
  const [isChoosingDay, setIsChoosingDay] = useState(false);
  return (
    <View>
      {!isCancelled && !isNonRenewing && (
        <>
          <PlanMenuRow
            icon={<ManagePayments {...iconSize} />}
            label="Link New Bank Card"
            onPress={linkNewBankCard}
            testID="manage-myplan-ksplus"
          />
          <PlanMenuRow
            icon={<BillingDate {...iconSize} />}
            label="Change My Billing Date"
            onPress={() => setIsChoosingDay(true)}
            testID="changemy-billing-date"
          />
          <PlanMenuRow
            icon={<Stopks {...iconSize} />}
            label="Stop My Plan"
            onPress={handleStopMyPlan}
            testID="stopmy-plan-ksplus"
          />
        </>
      )}
      <PlanMenuRow
        icon={<KudoSavingsCard {...iconSize} />}
        label="My Personalised Offers"
        onPress={openPersonalisedOffers}
        testID="my-personalised-offersksplus"
      />
      <ChangeBillingDateModal isVisible={isChoosingDay} onClosePress={() => setIsChoosingDay(false)} />
    </View>
  );
}
