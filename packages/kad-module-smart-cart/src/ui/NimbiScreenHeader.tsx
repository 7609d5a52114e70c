import { useIsFocused, useNavigation } from '@react-navigation/native';
import { CustomText, Fonts, HeaderBar, theme } from 'kad-ui-library';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from './IconButton';

const { colors } = theme;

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
    <View style={[styles.header, { paddingTop: top }]}>
      {isFocused && <StatusBar barStyle={dark ? 'light-content' : 'dark-content'} />}
      <HeaderBar
        onBack={() => navigation.goBack()}
        backLabel="Go back"
        arrowColor={dark ? colors.white : colors.greyLight}
      >
        <CustomText
          value={title.toUpperCase()}
          accessibilityRole="header"
          headingLevel={1}
          numberOfLines={1}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={dark ? colors.white : colors.charcoalDark}
          style={styles.title}
        />
        <View style={styles.menu}>
          {onMenuPress && (
            <IconButton label="Open menu" size={48} onPress={onMenuPress}>
              <CustomText
                value="..."
                fontFamily={Fonts.OpenSansExtraBold800}
                fontColor={colors.skyDark}
                style={styles.dots}
              />
            </IconButton>
          )}
        </View>
      </HeaderBar>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.white },
  title: { flex: 1, fontSize: 18, textAlign: 'center' },
  // The dots stand on the baseline, well below the middle of their line.
  dots: { marginTop: -14, fontSize: 24 },
  // As wide as the way back, so that the title stands in the middle.
  menu: { width: 56, alignItems: 'center' },
});
