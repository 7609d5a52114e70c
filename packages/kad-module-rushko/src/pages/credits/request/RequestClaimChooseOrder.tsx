/*
 * Lets the customer choose the order group that a credit request is about, from a list that a
 * search can narrow. The hook below loads the claimable groups and the search results separately
 * and joins them into one list with one loading state and one failure. Every time the page gains
 * focus it clears the stored request, and it loads the groups again if claims have been sent
 * meanwhile. A chosen group goes to onRequestCredit.
 */
import { useIsFocused } from '@react-navigation/native';
import { CouldNotLoad, type ScreenProps, useLoad } from 'kad-engine';
import { dismissingByDrag, List } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getMyOrders } from '../../../customer/orders/api';
import { deliveryActions } from '../../../store';
import { EmptyScreen } from '../../lists/EmptyScreen';
import { getRequestCreditOrderGroups } from '../api';
import { CLAIM_WINDOW_MS } from '../rules/claimWindows';
import { filterOrderGroupsUsingSearchResults } from '../rules/searchResults';
import { CreditsPage, PageSpinner } from '../ui/CreditsPage';
import { DeliveredOrderGroupSummaryCard } from '../ui/DeliveredOrderGroupSummaryCard';
import { ModalText } from '../ui/ModalText';
import { OrderSearchBox } from '../ui/OrderSearchBox';
import { onRequestCredit } from './startCreditRequest';
import { countClaimsSent } from './submission';

export function RequestClaimChooseOrder({ route }: ScreenProps<'kad-module-rushko-RequestClaimChooseOrder'>) {
  const heading = route.params?.titleOfNavigateBack ?? 'MY PROFILE';
  const [term, setTerm] = useState('');
  const { groups, hasNone, isLoading, failure, reload } = useClaimableGroups(term);

  // This depends on the claimable groups and not on the search, so a term without matches keeps
  // the search box on screen.
  if (hasNone) {
    return (
      <CreditsPage heading={heading}>
        <EmptyScreen
          heading="No Completed Orders yet"
          body="Once you have completed your first order, it will display here"
        />
      </CreditsPage>
    );
  }
  // The search box stays mounted while the list gives way to a spinner or an error, so the
  // customer can go on typing.
  return (
    <CreditsPage heading={heading} title="Choose an order">
      <ModalText style={styles.question}>Which order do you need help with?</ModalText>
      <OrderSearchBox onSearch={setTerm} />
      {isLoading && <PageSpinner />}
      {failure && <CouldNotLoad onRetry={reload} />}
      {!isLoading && !failure && (
        <List
          data={groups}
          keyExtractor={({ id }) => id}
          keyboardDismissMode={dismissingByDrag}
          renderItem={({ item }) => (
            <DeliveredOrderGroupSummaryCard
              orderGroup={item}
              showOrderGroupNumber
              eligibilityWindowInMilliseconds={CLAIM_WINDOW_MS}
              onChooseOrder={(orderGroup) => onRequestCredit({ orderGroup })}
            />
          )}
        />
      )}
    </CreditsPage>
  );
}

function useClaimableGroups(term: string) {
  const [claimsSent, setClaimsSent] = useState(countClaimsSent);
  const isFocused = useIsFocused();
  useEffect(() => {
    // Losing focus must clear nothing, because the pages opened from here work on the stored
    // request.
    if (!isFocused) return;
    deliveryActions().creditRequest.clearCreditRequestStoreState();
    // The count is part of the load key below: going from 2 to 3 asks for the groups anew, while
    // an unchanged count keeps the key.
    setClaimsSent(countClaimsSent());
  }, [isFocused]);

  const offered = useLoad(['claimable orders', claimsSent], () =>
    getRequestCreditOrderGroups({ originScreen: 'RequestCreditScreen' }),
  );
  // An empty term sends no search. The signal lets a request be aborted once it is no longer
  // wanted.
  const search = useLoad(['claimable order search', term], ({ signal }) => getMyOrders(term, signal), {
    enabled: !!term,
  });
  const foundIds = (search.data?.inactiveOrderGroupSummaries ?? []).map(({ id }) => id);

  // Before the groups arrive their data is undefined, so hasNone is false and the empty page does
  // not flash up. If both loads fail, the failure and the retry both belong to the groups; the
  // search gets its turn once they have loaded.
  return {
    groups: term ? filterOrderGroupsUsingSearchResults(offered.data, foundIds) : (offered.data ?? []),
    hasNone: offered.data?.length === 0,
    isLoading: offered.isLoading || search.isLoading,
    failure: offered.failure ?? search.failure,
    reload: offered.failure ? offered.reload : search.reload,
  };
}

const styles = StyleSheet.create({
  question: { marginTop: 16, marginHorizontal: 16 },
});
