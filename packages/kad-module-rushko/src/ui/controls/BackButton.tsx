import { useNavigation } from '@react-navigation/native';
import { theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { BackArrowIcon } from '../../icons/kitIcons';

/** For a map that fills the screen. */
export function BackButton() {
  const navigation = useNavigation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Back"
      onPress={() => navigation.goBack()}
      style={styles.button}
    >
      <BackArrowIcon fill={theme.colors.charcoalDark} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 50,
    height: 50,
    // The arrow is 16 wide and fills its icon only in part.
    paddingLeft: 17,
    justifyContent: 'center',
    borderRadius: theme.borderRadius,
    backgroundColor: theme.colors.skyLight,
  },
});
