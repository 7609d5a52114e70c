/*
 * Draws one pressable row with a picture, a name of at most two lines and a chevron. The component
 * type affects just the shape of the picture, and what a press does is left to the caller.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { ChevronRightButtonIcon } from '../../icons/kitIcons';
import { CatalogueImage } from '../../shop/catalogue/CatalogueImage';
import { ComponentTypes } from '../../shop/catalogue/merchandising';

const { colors } = theme;

interface DepartmentListItemProps {
  /**
   * Used for the test id alone.
   */
  id: string;
  name?: string;
  imageId?: string;
  /** A destination has a round picture. */
  componentTypeID?: string;
  /**
   * White when left out.
   */
  backgroundColor?: string;
  onPress: () => void;
}

export function DepartmentListItem({ id, name, imageId, onPress, ...look }: DepartmentListItemProps) {
  // A round picture is filled and cropped, since fitting the whole image would leave gaps inside
  // the circle. Any other type, or none, shows the whole image.
  const isRound = look.componentTypeID === ComponentTypes.Destination;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={`category-item-${id}`}
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.row, { backgroundColor: look.backgroundColor ?? colors.white }]}
    >
      <CatalogueImage
        imageId={imageId}
        contentFit={isRound ? 'cover' : 'contain'}
        style={isRound ? styles.roundPicture : styles.picture}
      />
      <CustomText
        value={name}
        numberOfLines={2}
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={colors.charcoalbase}
        style={styles.name}
      />
      <ChevronRightButtonIcon size={50} color={colors.charcoalbase} />
    </TouchableOpacity>
  );
}

/**
 * The round picture's radius of 16 is half its side of 32. Names start 8 points further left
 * beside it, at 10 + 32 + 5 + 4 = 51 against 59 for a square one.
 */
const styles = StyleSheet.create({
  row: {
    height: 48,
    marginBottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 15,
    overflow: 'hidden',
  },
  picture: { width: 40, height: 40, marginLeft: 10, marginRight: 5 },
  roundPicture: { width: 32, height: 32, marginLeft: 10, marginRight: 5, borderRadius: 16 },
  name: { flex: 1, marginLeft: 4 },
});
