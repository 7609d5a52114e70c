/*
 * Draws the two strips at the top of a list's page: the name over the list's picture, and a row
 * with the number of products and two buttons. Both take all they show from props and hold no
 * state; presses go straight to the caller's callbacks.
 */
import type { MyList } from 'kad-contracts/lists';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AddFriendsIcon, ListPhotoEditIcon } from '../icons';
import { resultsText } from '../products/paging';
import { ListPicture, photoAddressOf } from '../ui/ListPicture';
import { NameLabels } from '../ui/NameLabels';

const { colors, padding } = theme;

/** The list's name on its picture. */
export function EditMyListHeader({ myList }: { myList: MyList }) {
  // Shared by the blurred band and the sharp thumbnail, so both show the same photo. Without a
  // photo `uri` is empty: the band falls back to the generic drawing, which `isSquare` frames as a
  // banner, and the thumbnail's frame stays empty but keeps its 80 by 80 place.
  const picture = { uri: photoAddressOf(myList), listId: myList.id, isSquare: true };
  return (
    <View accessible accessibilityRole="header" accessibilityLabel={myList.Name} style={styles.band}>
      <ListPicture {...picture} blurRadius={2} />
      <NameLabels name={myList.Name} secondLineSize={22} />
      <View style={styles.thumbnail}>{!!picture.uri && <ListPicture {...picture} />}</View>
    </View>
  );
}

interface InviteAndEditHeaderProps {
  productCount: number;
  onEditButtonPressed: () => void;
  onInviteButtonPressed: () => void;
}

export function InviteAndEditHeader({
  productCount,
  onEditButtonPressed,
  onInviteButtonPressed,
}: InviteAndEditHeaderProps) {
  // The count is drawn even when it is blank. Its `flex: 1` fills the left of the row, so the
  // buttons stay on the right and do not jump when the number arrives.
  return (
    <View style={styles.row}>
      <CustomText value={productCount > 0 ? resultsText(productCount) : ''} style={styles.count} />
      <Pill title="Invite Friends" onPress={onInviteButtonPressed}>
        <AddFriendsIcon width={22} height={22} color={colors.charcoalbase} />
      </Pill>
      <Pill title="Edit" onPress={onEditButtonPressed}>
        <ListPhotoEditIcon size={17} color={colors.charcoalbase} />
      </Pill>
    </View>
  );
}

/**
 * The title is the button's spoken name too, as no separate label is set. The height of 44 keeps
 * it easy to tap.
 */
function Pill({ title, onPress, children }: { title: string; onPress: () => void; children: ReactNode }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.pill}>
      {children}
      <CustomText value={title} fontFamily={Fonts.OpenSansBold700} fontSize={14} fontColor={colors.charcoalbase} />
    </TouchableOpacity>
  );
}

/**
 * In `row`, `paddingVertical` overrides `padding` above and below, so the theme's value applies to
 * the sides alone.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 12,
    height: 103,
    overflow: 'hidden',
    paddingBottom: 10,
    paddingHorizontal: 15,
  },
  thumbnail: { width: 80, height: 80, overflow: 'hidden', borderRadius: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 8,
    padding,
    paddingVertical: 10,
    backgroundColor: colors.white,
  },
  count: {
    flex: 1,
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 14,
    color: colors.charcoalbase,
    textTransform: 'uppercase',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 44,
    paddingHorizontal: 10,
    borderRadius: 30,
    backgroundColor: colors.skyLight,
  },
});
