import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { Platform } from 'react-native';
import { PullToRefresh } from './PullToRefresh';

export type ListRef<Item> = FlashListRef<Item>;

export interface ListProps<Item> extends Omit<FlashListProps<Item>, 'onRefresh' | 'refreshing' | 'refreshControl'> {
  ref?: Ref<ListRef<Item>>;
  /** Switches pull to refresh on. The indicator shows until the returned promise has settled. */
  onRefresh?: () => unknown;
}

/** By this mark the app's page keeps a covered screen laid out: rows cannot be measured under `display: none`. */
const browserMark = Platform.OS === 'web' && { dataSet: { recyclingList: true } };

/** Every long list, grid and rail. It fills the room it is given and recycles its rows, so a row keeps no state. */
export function List<Item>({ onRefresh, ...list }: ListProps<Item>) {
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      // FlashList would hold the former first row in place, and so hide what a refresh puts above it.
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={onRefresh && <PullToRefresh onRefresh={onRefresh} />}
      {...browserMark}
      {...list}
    />
  );
}
