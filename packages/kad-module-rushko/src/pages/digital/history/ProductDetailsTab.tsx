import { useIsFocused } from '@react-navigation/native';
import type { DigitalOrderHistoryItem, DigitalSubOrder } from 'kad-contracts/digital';
import { MessagePage, useDebounced, useLoad, usePagedLoad } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { magnifierLine, smartphoneLine } from 'kad-ui-library/artwork';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { DEFAULT_DEBOUNCE_SEARCH_MS } from '../../../constants';
import { PaymentStatus } from '../../../customer/payments/constants';
import { selectUserIdentifier } from '../../../session/selectors';
import { useDelivery } from '../../../store';
import { firstOfEach } from '../../../text/ids';
import { fetchDigitalOrderHistory, fetchDigitalSubOrder, makePurchase } from '../api';
import { retryDigitalOrder } from '../buyAgain';
import { DigitalOrderStatus } from '../constants';
import { DigitalDeliveryDetailsModal } from '../details/DigitalDeliveryDetailsModal';
import { PagedList } from '../PagedList';
import { returnToDigitalChallenge } from '../result/orderProgress';
import { tellPaymentFailed, tellPaymentWaits } from '../result/resultDialogs';
import { useSheet } from '../useSheet';
import { DigitalDeliveryListItem } from './DigitalDeliveryListItem';
import { ListHeader, type TabProps } from './ListHeader';

const { colors } = theme;

interface ProductDetailsTabProps extends TabProps {
  /** The purchase whose details open by themselves. */
  autoOpenOrderId?: string;
  onAutoOpenOrderViewed: () => void;
}

/** The customer's purchases, newest first. */
export function ProductDetailsTab({ autoOpenOrderId, onAutoOpenOrderViewed, ...tab }: ProductDetailsTabProps) {
  const term = tab.searchTerm.trim();
  const productName = useDebounced(term, term ? DEFAULT_DEBOUNCE_SEARCH_MS : 0);
  const history = useDigitalOrderHistory(productName);
  const sheet = useSheet<{ order: DigitalOrderHistoryItem; isAutoOpenOrder?: boolean }>();

  const { data: autoOpenOrder } = useLoad(
    ['digital order', autoOpenOrderId],
    () => fetchDigitalSubOrder(autoOpenOrderId ?? ''),
    { enabled: !!autoOpenOrderId },
  );
  const autoOpen = useEffectEvent((order: DigitalOrderHistoryItem) => {
    sheet.open({ order, isAutoOpenOrder: true });
    onAutoOpenOrderViewed();
    // The list may have been open since before this result.
    const isListed = history.items.some(({ id, status }) => id === order.id && status === order.status);
    if (!history.isLoading && !isListed) history.reload();
  });
  // A page that opened meanwhile comes first: the sheet would rise over it.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (autoOpenOrder && isFocused) autoOpen(autoOpenOrder);
  }, [autoOpenOrder, isFocused]);

  const shown = sheet.subject;
  useUnfinishedPurchase(sheet.isOpen ? shown?.order : undefined, {
    closeSheet: sheet.close,
    showNewest(order) {
      sheet.open({ ...shown, order });
      history.reload();
    },
  });

  return (
    <>
      <PagedList
        testID="product-details-list"
        data={firstOfEach(history.items, ({ id }) => id)}
        paging={history}
        header={<ListHeader {...tab} searchPlaceholder="Find an ordered product" />}
        empty={<NoPurchases isLoading={history.isLoading || history.isRefreshing} isSearch={!!productName} />}
        renderItem={({ item }) => <DigitalDeliveryListItem item={item} onPress={() => sheet.open({ order: item })} />}
      />
      {shown && (
        <DigitalDeliveryDetailsModal
          {...shown}
          visible={sheet.isOpen}
          onBuyAgain={() => retryDigitalOrder(shown.order.productId, 'Got It')}
          onClose={sheet.close}
        />
      )}
    </>
  );
}

interface UnfinishedPurchaseActions {
  closeSheet(): void;
  showNewest(order: DigitalSubOrder): void;
}

/** It may have gone on since it was listed. While it is "Created", its payment has failed or waits on the bank's page. */
function useUnfinishedPurchase(order: DigitalOrderHistoryItem | undefined, actions: UnfinishedPurchaseActions) {
  const isFinished = order?.status === DigitalOrderStatus.Completed || order?.status === DigitalOrderStatus.Failed;
  const { data: newest } = useLoad(['unfinished purchase', order?.id], () => fetchDigitalSubOrder(order?.id ?? ''), {
    enabled: !!order && !isFinished,
  });
  const goOn = useEffectEvent((purchase: DigitalSubOrder) => {
    const { id, status, paymentDetails, latestWebsocketUpdate: texts } = purchase;
    const challengeUrl = paymentDetails?.challenge?.challengeCompletionURL;
    if (status !== order?.status) actions.showNewest(purchase);
    else if (challengeUrl) {
      tellPaymentWaits(texts, () => {
        actions.closeSheet();
        returnToDigitalChallenge(id, challengeUrl);
      });
    } else if (paymentDetails?.status === PaymentStatus.Failed) tellPaymentFailed(id, texts, actions.closeSheet);
  });
  useEffect(() => {
    if (newest) goOn(newest);
  }, [newest]);
}

function useDigitalOrderHistory(productName: string) {
  const userId = useDelivery(selectUserIdentifier);
  async function loadPage({ page: offset }: { page: number }) {
    const response = await fetchDigitalOrderHistory(userId ?? '', offset, productName);
    const ids = (response.result?.data?.orders ?? []).map(({ id }) => id);
    makePurchase.know(ids, response.ok && !productName);
    return response;
  }
  return usePagedLoad(['digital orders', productName], loadPage, {
    enabled: !!userId,
    keepPrevious: true,
    firstPage: 0,
    nextPage: ({ data }, offset) => (data?.hasMore && data.orders?.length ? offset + data.orders.length : undefined),
    itemsOf: ({ data }) => data?.orders,
  });
}

function NoPurchases({ isLoading, isSearch }: { isLoading: boolean; isSearch: boolean }) {
  if (isLoading) return <ActivityIndicator size="large" color={colors.brindleTeal} style={styles.waiting} />;
  if (isSearch) return <MessagePage drawing={magnifierLine} title="No Results Found" />;
  return (
    <MessagePage
      drawing={smartphoneLine}
      title="No products yet"
      text={"Once you've ordered airtime or\nvouchers, they will display here"}
    />
  );
}

const styles = StyleSheet.create({ waiting: { marginVertical: 48 } });
