/*
 * Shows the customer's credit requests under a search box. The term is the page's one piece of
 * state: it goes to useClaimHistory, and Sections splits the groups that come back into those in
 * progress and those completed. The list waits until nothing is loading and nothing has failed;
 * until then a spinner or an error with a retry stands in for it. An info button by the title
 * explains where approved credits go.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import { ask, CouldNotLoad } from 'kad-engine';
import { CustomText, dismissingByDrag, Fonts, List, TouchRoom, theme } from 'kad-ui-library';
import { piggyBankLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { InfoRingIcon } from '../../../icons/basketIcons';
import { BoldText } from '../../../ui/text/StyledText';
import { EmptyScreen } from '../../lists/EmptyScreen';
import {
  getOrdersWithCompletedCreditRequests,
  getOrdersWithInProgressCreditRequests,
  sortOrderGroupsWithCompleteCreditRefunds,
} from '../rules/refunds';
import { CreditsPage, PageSpinner } from '../ui/CreditsPage';
import { DialogMessage } from '../ui/ModalText';
import { OrderSearchBox } from '../ui/OrderSearchBox';
import { CreditRequestHistoryCard, goToWallet } from './CreditRequestHistoryCard';
import { useClaimHistory } from './useClaimHistory';

export function RequestClaimHistory() {
  const [term, setTerm] = useState('');
  // groups is already narrowed by the term, but hasNone is worked out before that narrowing. A
  // search therefore can't replace the search box with the empty screen and leave the term with no
  // way to be changed.
  const { groups, hasNone, isLoading, failure, reload } = useClaimHistory(term);
  return (
    <CreditsPage
      heading="Credits"
      title="my credit requests"
      titleIcon={!isLoading && <WalletNoteButton offersWallet={groups.length > 0} />}
    >
      {hasNone ? (
        <EmptyScreen drawing={piggyBankLine} heading="You haven’t submitted any credits requests yet." />
      ) : (
        <OrderSearchBox onSearch={setTerm} />
      )}
      {isLoading && <PageSpinner />}
      {failure && <CouldNotLoad onRetry={reload} />}
      {!isLoading && !failure && groups.length > 0 && <Sections groups={groups} />}
    </CreditsPage>
  );
}

/**
 * The rows are the completed groups, while the cards in progress sit in the list's header so that
 * both parts scroll as one. keyExtractor doesn't reach the header, which is why those cards set
 * their own key.
 */
function Sections({ groups }: { groups: OrderGroup[] }) {
  // Two groups give the title IN PROGRESS (2) and none leaves it out, whereas COMPLETED is shown
  // in either case.
  const inProgress = getOrdersWithInProgressCreditRequests(groups);
  return (
    <List
      data={sortOrderGroupsWithCompleteCreditRefunds(getOrdersWithCompletedCreditRequests(groups))}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <CreditRequestHistoryCard orderGroup={item} isInProgress={false} />}
      keyboardDismissMode={dismissingByDrag}
      ListHeaderComponent={
        <>
          {inProgress.length > 0 && <SectionTitle text={`IN PROGRESS (${inProgress.length})`} />}
          {inProgress.map((group) => (
            <CreditRequestHistoryCard key={group.id} orderGroup={group} isInProgress />
          ))}
          <SectionTitle text="COMPLETED" />
        </>
      }
    />
  );
}

const SectionTitle = ({ text }: { text: string }) => (
  <CustomText value={text} accessibilityRole="header" style={styles.section} />
);

/**
 * When the page has no groups, the note keeps its Got it button but drops the one that leads to
 * the wallet.
 */
function WalletNoteButton({ offersWallet }: { offersWallet: boolean }) {
  const showNote = () =>
    ask({
      title: 'Approved credit requests are issued directly to your Rushko wallet',
      message: (
        <DialogMessage>
          Credits will be allocated to your wallet in the <BoldText>Previous Orders Credit </BoldText>section. This
          credit is valid for your next purchase or can be refunded.
        </DialogMessage>
      ),
      primary: ['Got it'],
      secondary: offersWallet ? ['Go To My Wallet', goToWallet] : undefined,
    });
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel="Where credits go" onPress={showNote}>
      <TouchRoom />
      <InfoRingIcon />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  section: {
    marginTop: 12,
    marginHorizontal: 16,
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 16,
    color: theme.colors.charcoalDark,
  },
});
