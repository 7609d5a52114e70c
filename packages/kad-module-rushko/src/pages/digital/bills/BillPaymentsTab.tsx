import { useStoreState } from 'kad-engine';
import { EmptyState, theme } from 'kad-ui-library';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { DigitalDeliveryDetailsModal } from '../details/DigitalDeliveryDetailsModal';
import { buildBillPaymentDetails } from '../details/sections';
import { DigitalDeliveryListItem } from '../history/DigitalDeliveryListItem';
import { ListHeader, type TabProps } from '../history/ListHeader';
import { PagedList } from '../PagedList';
import { useSheet } from '../useSheet';
import { matchesSearch, mockBillPaymentOrderItems, type SampleBillPayment } from './samples';

const NO_BILLS = { title: 'No bills yet', description: "Once you've paid a bill, it will display here" };

export function BillPaymentsTab(tab: TabProps) {
  const isEnabled = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableBillPayments));
  const sheet = useSheet<SampleBillPayment>();
  const bills = mockBillPaymentOrderItems.filter(({ productName }) => matchesSearch(productName, tab.searchTerm));
  return (
    <>
      <PagedList
        data={isEnabled ? bills : []}
        header={<ListHeader {...tab} searchPlaceholder={isEnabled ? 'Find a bill payment' : undefined} />}
        empty={<EmptyState {...(isEnabled ? NO_BILLS : { title: 'Coming soon' })} color={theme.colors.greyLighter} />}
        renderItem={({ item }) => <DigitalDeliveryListItem item={item} onPress={() => sheet.open(item)} />}
      />
      {sheet.subject && (
        <DigitalDeliveryDetailsModal
          visible={sheet.isOpen}
          order={sheet.subject}
          details={buildBillPaymentDetails(sheet.subject)}
          onClose={sheet.close}
        />
      )}
    </>
  );
}
