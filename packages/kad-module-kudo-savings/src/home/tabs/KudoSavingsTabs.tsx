/*
 * Draws the heading of the home screen and two chips that switch between the free and the paid
 * plan. It holds no state: the parent passes isActive in, a press hands the wanted value back
 * through onChangeScreen, and the picture changes once the parent renders again with it. One flag
 * drives both chips, the first taking its negation, so exactly one of them is lit.
 */
import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useIsNarrow } from '../../ui/useIsNarrow';

const { colors } = theme;

interface KudoSavingsTabsProps {
  /** True for the tab of the paid plan. */
  isActive: boolean;
  /**
   * Receives true for the paid plan and false for the free one. It is also called when the pressed
   * chip is already lit, so a handler has to cope with a repeated value.
   */
  onChangeScreen: (isActive: boolean) => void;
}

export function KudoSavingsTabs({ isActive, onChangeScreen }: KudoSavingsTabsProps) {
  return (
    <>
      <View style={styles.title}>
        <CustomText
          value={`my kudo savings ${isActive ? 'Plus' : ''}`}
          accessibilityRole="header"
          fontSize={28}
          lineHeight={30}
          letterSpacing={-0.56}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={colors.charcoalbase}
          textTransform="uppercase"
        />
      </View>
      <View accessibilityRole="tablist" style={styles.chips}>
        <ChipComponent
          title="kudo savings"
          variant="primary"
          isActive={!isActive}
          onPress={() => onChangeScreen(false)}
          testID={generateTestId('kudo-savings-tab')}
        />
        <ChipComponent
          title="kudo savings plus"
          variant="secondary"
          isActive={isActive}
          onPress={() => onChangeScreen(true)}
          testID={generateTestId('kudo-savingsplus-tab')}
        />
      </View>
    </>
  );
}

/**
 * An unlit chip takes the resting colours whatever its variant, so the variants differ in colour
 * only while lit.
 */
const chipColors = {
  primary: { pill: colors.kudoSavings, title: colors.white },
  secondary: { pill: colors.brindleKudosavingsPlus, title: colors.charcoalDark },
  resting: { pill: colors.skyLight, title: colors.greyLight },
};

interface ChipProps {
  title: string;
  variant: 'primary' | 'secondary';
  isActive: boolean;
  onPress: () => void;
  testID: string;
}

function ChipComponent({ title, variant, isActive, onPress, testID }: ChipProps) {
  // For example, the secondary chip with isActive false looks up 'resting' and gets greyLight on
  // skyLight; with true it gets charcoalDark on brindleKudosavingsPlus.
  const look = chipColors[isActive ? variant : 'resting'];
  const isNarrow = useIsNarrow();
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: look.pill }]}
      testID={testID}
    >
      <CustomText
        value={title}
        fontSize={isNarrow ? 12 : 14}
        lineHeight={20}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={look.title}
        textTransform="uppercase"
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 16, paddingTop: 26, paddingBottom: 24, borderBottomWidth: 1, borderColor: colors.skyBase },
  chips: { flexDirection: 'row', justifyContent: 'space-evenly', marginVertical: 20 },
  chip: { paddingVertical: 12, paddingHorizontal: 16, borderRadius: 20 },
});
