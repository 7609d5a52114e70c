import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AddToListIcon, LoveIconOutlineAndFilled, NewListIcon } from '../../../icons/cardIcons';
import { ChevronRightButtonIcon } from '../../../icons/kitIcons';

const { colors } = theme;

const icons = {
  love: <LoveIconOutlineAndFilled />,
  'add-to-list': <AddToListIcon size={22} color={colors.charcoalDark} />,
  'add-new': <NewListIcon size={20} color={colors.charcoalDark} />,
};

interface SaveListItemProps {
  text?: string;
  icon?: keyof typeof icons;
  isDisabled?: boolean;
  onPress?: () => void;
  testID?: string;
}

/** A row of a sheet that saves a product somewhere. */
export function SaveListItem({ text, icon, isDisabled, onPress, testID }: SaveListItemProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={testID ?? `save-list-item-cta-${(text || 'unnamed button').trim().toLowerCase()}`}
      disabled={isDisabled}
      onPress={() => onPress?.()}
      style={[styles.row, isDisabled && styles.disabled]}
    >
      {icon && <View style={styles.icon}>{icons[icon]}</View>}
      <CustomText value={text} numberOfLines={2} style={styles.text} />
      {!isDisabled && <ChevronRightButtonIcon size={50} color={colors.charcoalDark} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    paddingLeft: 8,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: theme.borderRadius,
    backgroundColor: colors.skyLighter,
  },
  disabled: { opacity: 0.3 },
  icon: { width: 40, alignItems: 'center' },
  text: {
    flex: 1,
    paddingLeft: 8,
    fontSize: 14,
    lineHeight: 16,
    fontFamily: Fonts.OpenSansBold700,
    color: colors.charcoalDark,
  },
});
