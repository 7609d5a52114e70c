import { CouldNotLoad } from 'kad-engine';
import { dismissingByDrag, List, type ListProps, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CouldNotLoadMore } from '../product-cards/grid/CouldNotLoadMore';

/** What `usePagedLoad` tells of its pages. */
interface Paging {
  failure?: unknown;
  hasMore: boolean;
  loadMore: () => void;
  retry: () => void;
}

interface PagedListProps<Item> extends Pick<ListProps<Item>, 'renderItem' | 'extraData' | 'testID'> {
  data: Item[];
  /** Left out when all rows are there. */
  paging?: Paging;
  header: ReactNode;
  /** Not shown after a failure. */
  empty?: ReactNode;
  loadingMoreTestID?: string;
}

/** Rows under a header that scrolls with them. */
export function PagedList<Item extends { id: string }>(props: PagedListProps<Item>) {
  const { paging, header, empty, loadingMoreTestID, ...list } = props;

  function footer() {
    const isEmpty = list.data.length === 0;
    if (paging?.failure)
      return isEmpty ? <CouldNotLoad onRetry={paging.retry} /> : <CouldNotLoadMore onRetry={paging.retry} />;
    if (isEmpty) return <>{empty}</>;
    if (!paging?.hasMore) return null;
    return (
      <ActivityIndicator
        aria-label="Loading"
        testID={loadingMoreTestID}
        color={theme.colors.brindleTeal}
        style={styles.more}
      />
    );
  }

  return (
    <List
      {...list}
      keyExtractor={({ id }) => id}
      ItemSeparatorComponent={ItemSeparator}
      ListHeaderComponent={<View>{header}</View>}
      ListFooterComponent={footer()}
      onEndReached={paging?.loadMore}
      onEndReachedThreshold={0.5}
      showsVerticalScrollIndicator={false}
      keyboardDismissMode={dismissingByDrag}
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.content}
    />
  );
}

const ItemSeparator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  content: { paddingHorizontal: theme.margin, paddingBottom: theme.margin },
  separator: { height: theme.margin },
  more: { marginVertical: theme.margin },
});
