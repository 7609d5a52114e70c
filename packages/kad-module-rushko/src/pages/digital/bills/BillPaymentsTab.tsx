import { MessagePage, useStoreState } from 'kad-engine';
import { CustomText, theme } from 'kad-ui-library';
import { fileLine } from 'kad-ui-library/artwork';
import { StyleSheet } from 'react-native';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { DigitalDeliveryDetailsModal } from '../details/DigitalDeliveryDetailsModal';
import { buildBillPaymentDetails } from '../details/sections';
import { DigitalDeliveryListItem } from '../history/DigitalDeliveryListItem';
import { ListHeader, type TabProps } from '../history/ListHeader';
import { PagedList } from '../PagedList';
import { useSheet } from '../useSheet';
import { matchesSearch, mockBillPaymentOrderItems, type SampleBillPayment } from './samples';

const NO_BILLS = { title: 'No bills yet', text: "Once you've paid a bill, it will display here" };

export function BillPaymentsTab(tab: TabProps) {
  const isEnabled = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableBillPayments));
  const sheet = useSheet<SampleBillPayment>();
  const bills = mockBillPaymentOrderItems.filter(({ productName }) => matchesSearch(productName, tab.searchTerm));
  return (
    <>
      <PagedList
        data={isEnabled ? bills : []}
        header={
          <>
            <ListHeader {...tab} searchPlaceholder={isEnabled ? 'Find a bill payment' : undefined} />
            {bills.length > 0 && isEnabled && <CustomText value="Examples, no bill was paid" style={styles.note} />}
          </>
        }
        empty={<MessagePage drawing={fileLine} {...(isEnabled ? NO_BILLS : { title: 'Coming soon' })} />}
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

const styles = StyleSheet.create({
  note: { marginTop: -8, marginBottom: 12, fontSize: 12, color: theme.colors.greyLighter, textAlign: 'center' },
});
