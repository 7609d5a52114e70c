/*
 * Draws a pill-shaped button in one of two looks picked by showSearchIcon: a light pill with a
 * magnifier and a grey label, or a filled one with a white label. It keeps no state, and its
 * caller's onPress runs without the press event.
 */
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MagnifierIcon } from '../../icons/kitIcons';

const { colors } = theme;

interface SearchButtonProps {
  buttonText: string;
  onPress: () => void;
  /** Without the icon the button is teal. */
  showSearchIcon?: boolean;
}

export function SearchButton({ buttonText, onPress, showSearchIcon = true }: SearchButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={buttonText}
      onPress={() => onPress()}
      style={[styles.pill, !showSearchIcon && styles.filled]}
    >
      <TouchRoom />
      {showSearchIcon && (
        <View style={styles.icon}>
          <MagnifierIcon size={20} color={colors.charcoalbase} />
        </View>
      )}
      <CustomText
        value={buttonText}
        fontFamily={Fonts.OpenSansBold700}
        fontSize={14}
        fontColor={showSearchIcon ? colors.greyLight : colors.white}
      />
    </TouchableOpacity>
  );
}

/**
 * In the light look the icon's padding of 10 stands in for the pill's left padding. The filled
 * look has no icon, so it adds 16 on the left to match the right.
 */
const styles = StyleSheet.create({
  pill: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 8,
    paddingRight: 16,
    borderRadius: 30,
    backgroundColor: colors.skyLight,
  },
  filled: { paddingLeft: 16, backgroundColor: colors.brindleTeal },
  icon: { padding: 10 },
});
