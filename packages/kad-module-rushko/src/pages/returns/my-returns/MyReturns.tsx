import { useIsFocused } from '@react-navigation/native';
import {
  CouldNotLoad,
  formatDateAs,
  generateTestId,
  MessagePage,
  safeNavigate,
  usePagedLoad,
  usePageLoader,
} from 'kad-engine';
import { CustomText, Fonts, List, ScreenBodyTitle, ScreenWrapper } from 'kad-ui-library';
import { truckLine } from 'kad-ui-library/artwork';
import { StyleSheet } from 'react-native';
import { fetchReturnCollections, groupsOf, submitReturn } from '../../../customer/returns/api';
import { useRetryModal } from '../retryModal';
import { ReturnOrderCard } from '../ui/ReturnOrderCard';
import { text } from '../ui/textStyles';
import { endingOf, type MyReturnsRow, type ReturnCollectionOrder, rowsOf } from './returnRows';

export function MyReturns() {
  // Loads again at every return to the screen.
  const isFocused = useIsFocused();
  const { items, data, isLoading, isRefreshing, failure, retry, loadMore } = usePagedLoad(['return groups'], loadPage, {
    enabled: isFocused,
    firstPage: 1,
    nextPage: ({ hasNextPage }, page) => (hasNextPage ? page + 1 : undefined),
    itemsOf: ({ returns }) => returns && [returns],
  });
  usePageLoader(isLoading || isRefreshing);
  useRetryModal(failure, retry, failure?.error?.message || 'Please try again later.');
  const rows = rowsOf(items);

  if (rows.length === 0 && (data || failure)) {
    return (
      <ScreenWrapper>
        <ScreenBodyTitle title="My Returns" marginLeft={11} />
        {failure ? (
          <CouldNotLoad onRetry={retry} />
        ) : (
          <MessagePage drawing={truckLine} title="You haven't submitted any returns yet." />
        )}
      </ScreenWrapper>
    );
  }
  return (
    <ScreenWrapper>
      <List
        testID={generateTestId('retrun-collection-list')}
        data={rows}
        keyExtractor={(row) => (row.kind === 'heading' ? row.title : `${row.kind} ${row.order.id}`)}
        getItemType={({ kind }) => kind}
        renderItem={({ item }) => <Row row={item} />}
        ListHeaderComponent={<ScreenBodyTitle title="My Returns" marginLeft={11} />}
        ListFooterComponent={failure && <CouldNotLoad onRetry={retry} />}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
      />
    </ScreenWrapper>
  );
}

async function loadPage({ page }: { page: number }) {
  const response = await fetchReturnCollections(page);
  const ids = groupsOf(response.result).map(({ id }) => id);
  submitReturn.know(ids, response.ok);
  return response;
}

function Row({ row }: { row: MyReturnsRow }) {
  if (row.kind !== 'heading') return <ReturnCard order={row.order} isInProgress={row.kind === 'in progress'} />;
  return (
    <CustomText
      value={row.title}
      accessibilityRole="header"
      accessibilityLabel={row.title}
      style={[text.heading, styles.heading]}
    />
  );
}

function ReturnCard({ order, isInProgress }: { order: ReturnCollectionOrder; isInProgress: boolean }) {
  const { id, returnCompleteTimestamp, collectedTimestamp, cancelledTimestamp, failedTimestamp } = order;
  const timestamps = { returnCompleteTimestamp, collectedTimestamp, cancelledTimestamp, failedTimestamp };
  const items = order.returnItems ?? [];
  const card = {
    itemCount: items.length,
    totalPrice: items.reduce((total, { price }) => total + (price ?? 0), 0),
    priceFactor: 100,
    onPress: () => safeNavigate('kad-module-rushko-ReturnDetail', { returnId: id, ...timestamps }),
  };
  if (isInProgress) {
    const slot = order.collectionSlot;
    const collectionSlot = slot && { start: Number(slot.start), end: Number(slot.end) };
    return <ReturnOrderCard {...card} progress={{ ...order, collectionSlot }} />;
  }
  const { label, time } = endingOf(order);
  return (
    <ReturnOrderCard
      {...card}
      returnIcon
      primaryText={label}
      secondaryText={formatDateAs(time, 'd MMM yyyy h:mm a', '')}
      imageIds={items.map(({ imageId }) => imageId)}
    />
  );
}

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 12,
    fontFamily: Fonts.OpenSansExtraBold800,
    textTransform: 'uppercase',
  },
});
