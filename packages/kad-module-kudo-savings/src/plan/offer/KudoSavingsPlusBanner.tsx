/*
 * Draws a one-line strip with the plan's artwork, its logo and a button. The button's text and the
 * action behind it both come from the owner, so the strip holds no state and does no navigation
 * itself.
 */
import { generateTestId } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { KudoSavingsPlusBackgroundWide, KudoSavingsPlusLogo } from '../../icons/logos';

const { colors } = theme;

interface KudoSavingsPlusBannerProps {
  /**
   * The banner's one call passes `true`.
   */
  handleKSPlus: (isPlanTab: boolean) => void;
  kudoSavingsPlusBannerButtonText: string;
}

/** The plan's banner in the older home. */
export function KudoSavingsPlusBanner({ handleKSPlus, kudoSavingsPlusBannerButtonText }: KudoSavingsPlusBannerProps) {
  // The artwork comes first and is positioned absolutely, so it takes no room in the row and lies
  // beneath the logo and the button. `space-between` then pushes those two to opposite ends.
  return (
    <View style={styles.banner}>
      <KudoSavingsPlusBackgroundWide width="52%" height={48} preserveAspectRatio="none" style={styles.background} />
      <View>
        <KudoSavingsPlusLogo width={91} height={34} />
      </View>
      <Button
        title={kudoSavingsPlusBannerButtonText}
        onPress={() => handleKSPlus(true)}
        width="auto"
        height={32}
        paddingHorizontal={16}
        borderRadius={16}
        fontSize={12}
        fontFamily={Fonts.OpenSansExtraBold800}
        buttonColor={colors.brindleKudosavingsPlus}
        titleColor={colors.charcoalbase}
        testID={generateTestId('ksplus-tellmemore-txt')}
      />
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the square artwork to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: colors.charcoalbase,
  },
  background: { position: 'absolute', top: 0, left: 0 },
});
