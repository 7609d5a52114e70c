import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { selectedState } from '../accessibility/selectedState';
import { MIN_TOUCH_SIZE } from '../accessibility/TouchRoom';
import { theme } from '../theme';

interface PaginationProps {
  count: number;
  selected: number;
  /** Without it the dots only show the current page. */
  onPress?: (page: number) => void;
  testID?: string;
}

export function Pagination({ count, selected, onPress, testID }: PaginationProps) {
  const pages = Array.from({ length: count }, (_, page) => page);
  const dotStyle = (page: number) => [styles.dot, page === selected && styles.selected];
  const dotTestID = (page: number) => testID && `${testID}-pagination-dot-${page}`;

  if (!onPress) {
    const label = `Page ${(selected % count || 0) + 1} of ${count}`;
    return (
      <View accessible accessibilityRole="image" accessibilityLabel={label} style={styles.container}>
        {pages.map((page) => (
          <View key={page} testID={dotTestID(page)} style={dotStyle(page)} />
        ))}
      </View>
    );
  }
  return (
    <View style={styles.container}>
      {pages.map((page) => (
        <TouchableOpacity
          key={page}
          accessibilityRole="button"
          accessibilityLabel={`Page ${page + 1} of ${count}`}
          {...selectedState(page === selected)}
          activeOpacity={0.6}
          testID={dotTestID(page)}
          onPress={() => onPress(page)}
        >
          <View
            collapsable={false}
            style={[styles.room, page === 0 && styles.first, page === count - 1 && styles.last]}
          />
          <View style={dotStyle(page)} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const SMALL_DOT_WIDTH = 12;

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: theme.padding / 2,
    minHeight: 8,
  },
  dot: { width: 4, height: 4, marginHorizontal: 4, borderRadius: 8, backgroundColor: theme.colors.skyDark },
  selected: { width: 8, height: 8, backgroundColor: theme.colors.greyLightest },
  // A `TouchRoom` would cover the neighbouring dots, so only the outer ones grow sideways.
  room: { position: 'absolute', left: 0, right: 0, top: '50%', marginTop: -MIN_TOUCH_SIZE / 2, height: MIN_TOUCH_SIZE },
  first: { left: SMALL_DOT_WIDTH - MIN_TOUCH_SIZE },
  last: { right: SMALL_DOT_WIDTH - MIN_TOUCH_SIZE },
});
