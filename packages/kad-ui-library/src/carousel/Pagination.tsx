import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { theme } from '../theme';

interface PaginationProps {
  count: number;
  selected: number;
  /** Without it the dots only show where one is. */
  onPress?: (page: number) => void;
  testID?: string;
}

export function Pagination({ count, selected, onPress, testID }: PaginationProps) {
  return (
    <View style={styles.container}>
      {Array.from({ length: count }, (_, page) => (
        <TouchableOpacity
          key={page}
          accessibilityRole={onPress ? 'button' : undefined}
          accessibilityLabel={`Page ${page + 1} of ${count}`}
          aria-selected={page === selected}
          activeOpacity={0.6}
          disabled={!onPress}
          hitSlop={{ top: 18, bottom: 18, left: 4, right: 4 }}
          testID={testID && `${testID}-pagination-dot-${page}`}
          onPress={() => onPress?.(page)}
        >
          <View style={[styles.dot, page === selected && styles.selected]} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: Number(theme.padding) / 2,
    minHeight: 8,
  },
  dot: { width: 4, height: 4, marginHorizontal: 4, borderRadius: 8, backgroundColor: theme.colors.secondary },
  selected: { width: 8, height: 8, backgroundColor: theme.colors.greyLightest },
});
