/*
 * Shows three switches for the assistant and loads their saved state on opening. The values don't
 * come back from the fetch: it writes them to the store, and useCustomerPreferences reads them
 * from there, which redraws the rows. A switch's change takes the same way round, through the
 * customer service first and then the store.
 */
import { generateTestId, usePageLoader } from 'kad-engine';
import { CustomText, Fonts, ScreenBodyTitle, ScreenWrapper, Switch, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NimbiIcon } from '../icons/marks';
import { PreferencesScreenHeader } from './PreferencesScreenHeader';
import { useCustomerPreferences } from './useCustomerPreferences';

const { colors } = theme;

export function NimbiPreferences() {
  const preferences = useCustomerPreferences();
  // Taken out by itself because the hook returns a new object on each render, whereas this
  // function stays the same. With the whole object as a dependency, the effect would load again
  // after each render.
  const { fetchNimbiPreferences } = preferences;
  // Starts true so that the loader is asked for from the first render.
  const [isLoading, setIsLoading] = useState(true);
  usePageLoader(isLoading);
  // Leaving the page aborts the signal, which silences a late error message but does not stop the
  // request. The loading state ends after a failure too, leaving the switches at what the store
  // holds.
  useEffect(() => {
    const page = new AbortController();
    fetchNimbiPreferences(page.signal).finally(() => setIsLoading(false));
    return () => page.abort();
  }, [fetchNimbiPreferences]);

  return (
    <ScreenWrapper backgroundColor={colors.white}>
      <ScreenBodyTitle title="Nimbi" icon={<PreferencesScreenHeader />} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.badge}>
          <NimbiIcon width={120} height={120} />
        </View>
        <PreferenceRow
          label="Show Nimbi on home"
          testID="nimbi-smart-cart"
          isOn={preferences.nimbiSmartCartEnabled}
          onChange={preferences.updateNimbiSmartCart}
        />
        <PreferenceRow
          label="Launch smart basket when opening the app"
          testID="nimbi-auto-launch"
          isOn={preferences.nimbiAutoLaunch}
          onChange={preferences.updateNimbiAutoLaunch}
        />
        <PreferenceRow
          label="Play sounds"
          testID="nimbi-sounds"
          isOn={preferences.nimbiHaptics}
          onChange={preferences.updateNimbiHaptics}
        />
      </ScrollView>
    </ScreenWrapper>
  );
}

interface PreferenceRowProps {
  label: string;
  testID: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/**
 * The switch keeps no state of its own: isOn follows the store, so after a failed change it still
 * shows the old value.
 */
function PreferenceRow({ label, testID, isOn, onChange }: PreferenceRowProps) {
  return (
    <View style={styles.row}>
      <CustomText value={label} style={styles.label} />
      <Switch isOn={isOn} onSwitchChange={onChange} accessibilityLabel={label} testID={generateTestId(testID)} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20 },
  badge: { alignItems: 'center', marginTop: 16, marginBottom: 32 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.skyBase,
  },
  label: { flex: 1, fontSize: 16, fontFamily: Fonts.OpenSansRegular400, color: colors.charcoalbase },
});
