import { useIsFocused, useNavigation } from '@react-navigation/native';
import { BackButtonArrow, CustomText, Fonts, theme } from 'kad-ui-library';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from './IconButton';

const { colors } = theme;
const SLOT = 48;

interface NimbiScreenHeaderProps {
  title: string;
  /** For a dark screen. The header has no background of its own. */
  dark?: boolean;
  /** Without it there is no menu button. */
  onMenuPress?: () => void;
}

export function NimbiScreenHeader({ title, dark = true, onMenuPress }: NimbiScreenHeaderProps) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + 4 }]}>
      {isFocused && <StatusBar barStyle={dark ? 'light-content' : 'dark-content'} />}
      <IconButton label="Go back" size={SLOT} onPress={() => navigation.goBack()}>
        <BackButtonArrow color={dark ? colors.coreWhite : colors.greyLight} />
      </IconButton>
      <CustomText
        value={title.toUpperCase()}
        accessibilityRole="header"
        headingLevel={1}
        numberOfLines={1}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={dark ? colors.coreWhite : colors.charcoalBaseBlack}
        style={styles.title}
      />
      {onMenuPress ? (
        <IconButton label="Open menu" size={SLOT} onPress={onMenuPress}>
          <CustomText
            value="..."
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={colors.skyDark}
            style={styles.dots}
          />
        </IconButton>
      ) : (
        <View style={styles.emptySlot} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.coreWhite,
  },
  title: { flex: 1, fontSize: 18, textAlign: 'center' },
  // The dots stand on the baseline, well below the middle of their line.
  dots: { marginTop: -14, fontSize: 24 },
  emptySlot: { width: SLOT },
});
