/*
 * Draws the dark greeting band at the top of the profile page, with the account button beside the
 * customer's first name. The name comes from the store and the top padding from the safe area, so
 * the content stays clear of the status bar.
 */
import { useStoreState } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MyAccountButton } from '../account/picture/MyAccountButton';

const WAVING_HAND = '\u{1F44B}';

export function Header() {
  // May be missing: the second line then shows just the hand, and trim turns the spoken label "Hi
  // " into "Hi". The label leaves the emoji out in either case.
  const firstName = useStoreState(({ auth }) => auth.userProfile.firstName);
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { paddingTop: top + 20 }]}>
      <MyAccountButton size={59.19} />
      <View
        accessible
        accessibilityRole="header"
        aria-level={1}
        accessibilityLabel={`Hi ${firstName ?? ''}`.trim()}
        style={styles.greeting}
      >
        <CustomText value="Hi" style={styles.line} />
        <CustomText
          value={firstName ? `${firstName} ${WAVING_HAND}` : WAVING_HAND}
          numberOfLines={1}
          style={styles.line}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 24,
    paddingBottom: 16,
    backgroundColor: theme.colors.charcoalbase,
  },
  greeting: { flex: 1 },
  line: {
    fontSize: 28,
    lineHeight: 32,
    fontFamily: Fonts.OpenSansExtraBold800,
    color: theme.colors.white,
    textTransform: 'uppercase',
  },
});
