/*
 * Lets the customer pick a recently delivered order group and report it as missing. Groups are
 * filtered by the one-hour window when they load, and a pressed card passes on whether that window
 * is still open. If it is, a first sheet asks whether everything or just some items are missing; a
 * second asks which delivery, if more than one qualifies. The answer leads either to the
 * missing-delivery report or to an ordinary credit request.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import { CouldNotLoad, handleApiSuccess, useLoad } from 'kad-engine';
import { truckLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { ONE_HOUR_MS } from '../../../constants';
import { getOrderByServiceOptionId } from '../../../customer/orders/rules/groups';
import { EmptyScreen } from '../../lists/EmptyScreen';
import { getRequestCreditOrderGroups } from '../api';
import {
  CLAIMED_OPTIONS,
  getOrderGroupsWithRecentDeliveriesAndNoCreditRequests,
  isDeliveredAndUnclaimed,
} from '../rules/claimWindows';
import { CreditsPage, PageSpinner } from '../ui/CreditsPage';
import { DeliveredOrderGroupSummaryCard } from '../ui/DeliveredOrderGroupSummaryCard';
import { useCreditRequestEntry } from '../useCreditRequestEntry';
import { DeliveryChoiceSheet } from './DeliveryChoiceSheet';
import { MissingSomethingModal } from './MissingSomethingModal';

export function DeliveryNotReceivedChooseOrder() {
  const { data: groups, failure, isRefreshing, reload } = useLoad(['recent deliveries'], loadRecentDeliveries);
  const { onLogDeliveryNotReceived, onRequestCredit, showLateDnrRequestModal } = useCreditRequestEntry();
  // One state holds both the question and its group, so the two sheets can't be open together and
  // a sheet can't lack its group.
  const [sheet, setSheet] = useState<{ asks: 'what' | 'which'; orderGroup: OrderGroup }>();
  const closeSheet = () => setSheet(undefined);

  // A group that was in time when the list loaded may be late when it is pressed. The late
  // notice's button then reloads the list, which filters the groups afresh.
  function choose(orderGroup: OrderGroup, isInsideWindow: boolean, windowEnd: number) {
    if (isInsideWindow) setSheet({ asks: 'what', orderGroup });
    else showLateDnrRequestModal(windowEnd, 'Got It', reload);
  }

  // Takes the group's delivered and unclaimed orders in the sequence of CLAIMED_OPTIONS; an option
  // without an order adds nothing. One order is reported at once, two or more open the second
  // sheet, and none just closes the first.
  function reportAllMissing(orderGroup: OrderGroup) {
    const [order, other] = CLAIMED_OPTIONS.flatMap(
      (option) => getOrderByServiceOptionId(orderGroup, option) ?? [],
    ).filter(isDeliveredAndUnclaimed);
    // With a single order, other is undefined, and setting that closes the sheet before the report
    // starts.
    setSheet(other && { asks: 'which', orderGroup });
    if (order && !other) onLogDeliveryNotReceived(order);
  }

  // Failure is tested first, as there may be no groups then and the spinner would hide the retry.
  // A refresh shows the spinner in place of the old list.
  function body() {
    if (failure) return <CouldNotLoad onRetry={reload} />;
    if (!groups || isRefreshing) return <PageSpinner />;
    if (!groups.length) {
      return (
        <EmptyScreen
          drawing={truckLine}
          heading="No recent deliveries"
          body="Orders eligible for a missing claim will appear here for 60 minutes after being marked as delivered on the app."
        />
      );
    }
    return (
      <ScrollView>
        {groups.map((group) => (
          <DeliveredOrderGroupSummaryCard
            key={group.id}
            orderGroup={group}
            eligibilityWindowInMilliseconds={ONE_HOUR_MS}
            onChooseOrder={choose}
          />
        ))}
      </ScrollView>
    );
  }

  return (
    <CreditsPage heading="Credits" title="choose a delivery">
      {body()}
      {sheet?.asks === 'what' && (
        <MissingSomethingModal
          visible
          onIsDnr={() => reportAllMissing(sheet.orderGroup)}
          onIsRequestCredit={() => {
            // The sheet closes before the request starts, so it isn't left lying over what comes
            // next.
            closeSheet();
            onRequestCredit({ orderGroup: sheet.orderGroup });
          }}
          onCloseButtonPress={closeSheet}
        />
      )}
      {sheet?.asks === 'which' && (
        <DeliveryChoiceSheet
          orderGroup={sheet.orderGroup}
          onChoose={(order) => {
            closeSheet();
            onLogDeliveryNotReceived(order);
          }}
          onClose={closeSheet}
        />
      )}
    </CreditsPage>
  );
}

async function loadRecentDeliveries() {
  const response = await getRequestCreditOrderGroups();
  if (!response.ok) return response;
  return handleApiSuccess(getOrderGroupsWithRecentDeliveriesAndNoCreditRequests(response.result, ONE_HOUR_MS));
}
