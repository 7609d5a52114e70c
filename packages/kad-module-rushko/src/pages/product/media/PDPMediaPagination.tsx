/*
 * Draws the row of marks that shows which item of a media list is in view. It keeps no state: the
 * caller passes the list and the index, and touches go through the row to what lies beneath.
 * Screen readers get the row as one picture, where index 0 of three items reads "Picture 1 of 3".
 */
import { theme } from 'kad-ui-library';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PlayIcon } from '../icons';
import { getPDPMediaItemKey, type PDPMediaItem } from './productMedia';

interface PaginationProps {
  mediaItems: PDPMediaItem[];
  activeIndex: number;
  style?: StyleProp<ViewStyle>;
}

/** A dot for each image and a play mark for each video; none for a single item. */
export function PDPMediaPagination({ mediaItems, activeIndex, style }: PaginationProps) {
  if (mediaItems.length < 2) return null;
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={`Picture ${activeIndex + 1} of ${mediaItems.length}`}
      style={[styles.row, style]}
    >
      {mediaItems.map((item, index) => (
        <Mark
          key={`${getPDPMediaItemKey(item)}-${index}`}
          isVideo={item.type === 'video'}
          isActive={index === activeIndex}
        />
      ))}
    </View>
  );
}

function Mark({ isVideo, isActive }: { isVideo: boolean; isActive: boolean }) {
  const color = isActive ? theme.colors.greyLightest : theme.colors.skyDark;
  if (isVideo) return <PlayIcon size={isActive ? 8 : 5} color={color} />;
  // Half of this as the radius makes the square a circle: 8 gives 4, and 4 gives 2.
  const size = isActive ? 8 : 4;
  return <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />;
}

/**
 * The fixed height keeps the row still while marks change size, and ProductImageCarousel reserves
 * the same 20 for it.
 */
const styles = StyleSheet.create({
  row: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    pointerEvents: 'none',
  },
});
