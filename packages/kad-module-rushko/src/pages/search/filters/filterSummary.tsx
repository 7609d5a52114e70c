/*
 * Draws two rows for a filter page: a summary of the active filters with a button to clear them,
 * and a switch for deals only. Both are controlled by their props and keep no state, so a press
 * only calls back and the display changes when the caller passes new values.
 */
import { pluralize } from 'kad-engine';
import { Button, CustomText, Fonts, Switch, theme } from 'kad-ui-library';
import { Pressable, StyleSheet, View } from 'react-native';

const { colors } = theme;
/**
 * Spread into `CustomText` ahead of any other colour, so a later `fontColor` wins: the active
 * count turns teal while "NO ACTIVE FILTERS" and "DEALS ONLY" keep this one.
 */
const heading = { fontFamily: Fonts.OpenSansExtraBold800, fontSize: 16, fontColor: colors.charcoalDark };

interface ActiveFiltersSectionProps {
  /**
   * Zero switches the text to "NO ACTIVE FILTERS" and disables the button as well.
   */
  selectedFilterCount: number;
  /**
   * Shown only while at least one filter is active.
   */
  productCount: number;
  onClearAllPressed: () => void;
}

export function ActiveFiltersSection({
  selectedFilterCount,
  productCount,
  onClearAllPressed,
}: ActiveFiltersSectionProps) {
  // The polite live region lets a screen reader announce a changed count once it has finished
  // speaking.
  return (
    <View style={[styles.row, styles.betweenLines]}>
      <View accessibilityLiveRegion="polite" style={styles.texts}>
        {selectedFilterCount > 0 ? (
          <>
            <CustomText {...heading} value={`${selectedFilterCount} ACTIVE FILTERS`} fontColor={colors.brindleTeal} />
            <CustomText
              value={`Showing ${productCount} ${pluralize('product', productCount)}`}
              fontSize={16}
              fontColor={colors.brindleTeal}
            />
          </>
        ) : (
          <CustomText {...heading} value="NO ACTIVE FILTERS" />
        )}
      </View>
      <Button
        title="Clear All"
        height={44}
        borderRadius={30}
        fontFamily={Fonts.OpenSansBold700}
        titleColor={colors.greyLight}
        buttonColor={colors.skyLight}
        disabled={selectedFilterCount === 0}
        onPress={onClearAllPressed}
      />
    </View>
  );
}

export function DealsOnlySwitch({
  isSelected,
  onDealsOnlySelection,
}: {
  isSelected: boolean;
  /**
   * Carries no value, so the caller must work out the next state from the `isSelected` it passed.
   */
  onDealsOnlySelection: () => void;
}) {
  // The text is a second, larger place to press for the same callback. It is hidden from screen
  // readers and from the tab order, so that they meet one control, the labelled `Switch`, and not
  // two.
  return (
    <View style={styles.row}>
      <Pressable aria-hidden tabIndex={-1} onPress={() => onDealsOnlySelection()} style={styles.texts}>
        <CustomText {...heading} value="DEALS ONLY" />
      </Pressable>
      <Switch
        accessibilityLabel="DEALS ONLY"
        isOn={isSelected}
        trackActiveColor={colors.brindleTeal}
        onSwitchChange={() => onDealsOnlySelection()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', paddingHorizontal: theme.padding },
  betweenLines: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: colors.skyBase },
  texts: { flex: 1 },
});
