/*
 * Draws one pressable row with an optional picture, icon, text and chevron. The icon is looked up
 * by name in a fixed table, so a new one has to be added there before a caller can ask for it. The
 * row keeps no state: its look follows from its props, and a press goes straight to the caller.
 */
import { Image } from 'expo-image';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AddToListIcon, LoveIcon, LoveIconOutlineAndFilled, NewListIcon } from '../../icons/cardIcons';
import { ChevronRightButtonIcon, PlusIcon } from '../../icons/kitIcons';

const { colors } = theme;

const icons = {
  add: PlusIcon,
  'add-new': NewListIcon,
  heart: LoveIcon,
  // Takes no props, so the size and colour that the row passes to its icons don't reach this one.
  love: () => <LoveIconOutlineAndFilled />,
  'add-to-list': AddToListIcon,
};

interface SaveListItemProps {
  text?: string;
  icon?: keyof typeof icons;
  iconSize?: number;
  /**
   * Independent of `icon`: with both given, the picture stands before the icon. An empty address
   * shows no picture.
   */
  imageSource?: string;
  withChevron?: boolean;
  onPress?: () => void;
  /**
   * Blocks the press, fades the row and also hides the chevron, even if `withChevron` is set.
   */
  isDisabled?: boolean;
  backgroundColor?: string;
  /**
   * 0 counts as not given and yields the theme's margin.
   */
  marginBottom?: number;
  /**
   * Without one the id is made from the text, trimmed and in lower case with inner spaces kept:
   * "New List" ends in "new list". Changing a text therefore changes the id that tests look for.
   */
  testID?: string;
}

/** A row of a sheet that saves a product somewhere. */
export function SaveListItem(props: SaveListItemProps) {
  const { text, icon, iconSize = 30, imageSource, withChevron, isDisabled, backgroundColor, marginBottom } = props;
  const Icon = icon && icons[icon];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={props.testID ?? `save-list-item-cta-${(text || 'unnamed button').trim().toLowerCase()}`}
      disabled={isDisabled}
      onPress={() => props.onPress?.()}
      style={[
        styles.row,
        { backgroundColor: backgroundColor ?? colors.skyLight, marginBottom: marginBottom || theme.margin },
        isDisabled && styles.disabled,
      ]}
    >
      {!!imageSource && <Image source={{ uri: imageSource }} accessibilityLabel="" style={styles.image} />}
      {Icon && (
        <View style={styles.icon}>
          <Icon size={iconSize} color={colors.charcoalDark} />
        </View>
      )}
      <CustomText value={text} numberOfLines={2} style={styles.text} />
      {withChevron && !isDisabled && <ChevronRightButtonIcon size={50} color={colors.charcoalDark} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { height: 50, paddingLeft: 8, flexDirection: 'row', alignItems: 'center', borderRadius: theme.borderRadius },
  disabled: { opacity: 0.3 },
  image: { width: 32, height: 32, borderRadius: 8 },
  icon: { width: 40, alignItems: 'center' },
  text: {
    flex: 1,
    paddingLeft: 8,
    fontSize: 14,
    lineHeight: 16,
    fontFamily: Fonts.OpenSansBold700,
    color: colors.charcoalDarkGrey,
  },
});
