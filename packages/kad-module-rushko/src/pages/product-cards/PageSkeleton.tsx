/*
 * Draws grey outlines in place of product pages, rails and grids while they load. The page and
 * rail outlines wait for a short delay first, so quick loads show no flicker, whereas the grid
 * outline appears at once. Sizes come from the same functions as those of the real cards and
 * sections, so that little moves when the content arrives.
 */
import { Skeleton, SkeletonBlock, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ComponentTypes } from '../../shop/catalogue/merchandising';
import { DEPARTMENT_TILE_SIZE, getComponentHeight } from '../../shop/catalogue/sectionSizes';
import { getCardMinHeight, getCardWidth } from './card/cardSizes';

/** What was asked for ahead comes at once, and its outline would only flash. */
function useIsSlow() {
  // Turns true once, 100 ms after mounting. Content that arrives after 40 ms unmounts the outline,
  // and the cleanup cancels the timer before it fires.
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), 100);
    return () => clearTimeout(timer);
  }, []);
  return isSlow;
}

/** The outline of a usual page while it loads: a banner, departments and a rail. */
export function PageSkeleton({ testID }: { testID?: string }) {
  if (!useIsSlow()) return null;
  return (
    <Skeleton testID={testID} style={styles.page}>
      <SkeletonBlock height={getComponentHeight(ComponentTypes.Landscape)} radius={15} style={styles.block} />
      <Row count={5} width={DEPARTMENT_TILE_SIZE} height={DEPARTMENT_TILE_SIZE} />
      <Row count={3} width={getCardWidth()} height={getCardMinHeight()} />
    </Skeleton>
  );
}

/** In place of a rail that loads its own products. */
export function RailSkeleton() {
  // The empty view is as high as the outline that follows it: heading and gap of 32, one card, and
  // the margin that the page style adds at the bottom. With another height, everything below the
  // rail would jump after 100 ms.
  if (!useIsSlow()) return <View style={{ height: HEADING_HEIGHT + getCardMinHeight() + theme.margin }} />;
  return (
    <Skeleton style={styles.page}>
      <Row count={3} width={getCardWidth()} height={getCardMinHeight()} />
    </Skeleton>
  );
}

/** In place of a grid's first products. */
export function GridSkeleton() {
  return (
    <Skeleton style={styles.grid}>
      {['first row', 'second row'].map((row) => (
        <View key={row} style={styles.row}>
          <SkeletonBlock height={getCardMinHeight()} radius={15} style={[styles.block, styles.column]} />
          <SkeletonBlock height={getCardMinHeight()} radius={15} style={[styles.block, styles.column]} />
        </View>
      ))}
    </Skeleton>
  );
}

/**
 * A heading block above a line of equal tiles. Tiles that do not fit the width are cut off by the
 * hidden overflow of the page style. The index will do as key because the tiles never change
 * places.
 */
function Row({ count, ...size }: { count: number; width: number; height: number }) {
  return (
    <View style={styles.section}>
      <SkeletonBlock width={160} height={HEADING_HEIGHT - GAP} style={styles.block} />
      <View style={styles.row}>
        {Array.from({ length: count }, (_, index) => (
          <SkeletonBlock key={index} {...size} radius={15} style={styles.block} />
        ))}
      </View>
    </View>
  );
}

const GAP = 12;
/**
 * Includes the gap below the heading: 20 + 12 = 32. Row takes the gap off again for the block
 * itself, because its section style already adds it.
 */
const HEADING_HEIGHT = 20 + GAP;

const styles = StyleSheet.create({
  page: { gap: 24, paddingHorizontal: theme.padding, paddingBottom: theme.margin, overflow: 'hidden' },
  section: { gap: GAP },
  row: { flexDirection: 'row', gap: 8 },
  grid: { gap: 8, padding: 8 },
  column: { flex: 1 },
  block: { backgroundColor: theme.colors.skyBase },
});
