/*
 * Shows a loading skeleton, a long list that grows when it is refreshed, and a gradient that
 * reports whether it is in view. The list's rows are derived from a count, so a refresh just
 * raises that count. InView passes its answer to setIsInView, and the title of its group changes
 * with it.
 */
import { LinearGradient } from 'kad-platform/linear-gradient';
import { CustomText, InView, List, Skeleton, SkeletonBlock, theme } from 'kad-ui-library';
import { useState } from 'react';
import { View } from 'react-native';
import { Group } from '../Group';

export function ListsPage() {
  const [rowCount, setRowCount] = useState(1000);
  const [isInView, setIsInView] = useState(false);
  // Numbers run downwards so that the newest row is on top: a count of 1000 gives "Order 1000" to
  // "Order 1", and after a refresh the list starts with "Order 1001".
  const rows = Array.from({ length: rowCount }, (_, index) => `Order ${rowCount - index}`);
  // Waits a second in place of a real request. The returned promise settles after the count has
  // been raised, so whoever awaits it finds the new row already requested.
  const addRow = () => new Promise((resolve) => setTimeout(resolve, 1000)).then(() => setRowCount(rowCount + 1));

  return (
    <>
      <Group title="Content that is still loading">
        <Skeleton style={{ flexDirection: 'row', gap: 12 }}>
          <SkeletonBlock width={96} height={96} radius={15} />
          <View style={{ flex: 1, gap: 8 }}>
            <SkeletonBlock height={16} />
            <SkeletonBlock width="70%" height={16} />
            <SkeletonBlock width={64} height={24} />
          </View>
        </Skeleton>
      </Group>
      <Group title="A long list; pull it down for a new row">
        <View style={{ height: 480 }}>
          <List
            data={rows}
            onRefresh={addRow}
            renderItem={({ item }) => <CustomText value={item} style={{ padding: 12 }} />}
          />
        </View>
      </Group>
      <Group title={`A gradient, of which half is ${isInView ? '' : 'not '}in view`}>
        <InView share={0.5} onChange={setIsInView}>
          <LinearGradient
            colors={[theme.colors.brindleTeal, theme.colors.brindleDarker]}
            style={{ height: 320, borderRadius: 15 }}
          />
        </InView>
      </Group>
    </>
  );
}
