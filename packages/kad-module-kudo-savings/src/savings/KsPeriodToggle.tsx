import { generateTestId } from 'kad-engine';
import { LinearGradient } from 'kad-platform/linear-gradient';
import { CustomText, Fonts, TouchRoom } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getKsThemeColors } from '../colors';
import type { SavingsPeriod } from '../constants';
import { SAVINGS_PERIOD_LABELS } from './copy';

interface KsPeriodToggleProps {
  /** A single period is a caption, and is not highlighted. */
  periods: SavingsPeriod[];
  selectedId: SavingsPeriod;
  onSelect: (id: SavingsPeriod) => void;
  isKsPlusSubscriber: boolean;
  trackColor?: string;
  testID: string;
}

export function KsPeriodToggle(props: KsPeriodToggleProps) {
  const { periods, selectedId, onSelect, isKsPlusSubscriber, trackColor, testID } = props;
  const look = getKsThemeColors(isKsPlusSubscriber);
  return (
    <LinearGradient colors={look.periodToggleBorderGradient} start={[0, 0]} end={[1, 1]} style={styles.rim}>
      <View
        accessibilityRole="tablist"
        style={[styles.track, { backgroundColor: trackColor ?? look.periodToggleTrack }]}
        testID={generateTestId(testID)}
      >
        {periods.map((id) => {
          const isSelected = id === selectedId && periods.length > 1;
          return (
            <TouchableOpacity
              key={id}
              accessibilityRole="tab"
              accessibilityLabel={SAVINGS_PERIOD_LABELS[id]}
              aria-selected={isSelected}
              onPress={() => onSelect(id)}
              style={[styles.option, isSelected && { backgroundColor: look.periodToggleActive }]}
              testID={generateTestId(`${testID}-${id}`)}
            >
              <TouchRoom />
              <CustomText
                value={SAVINGS_PERIOD_LABELS[id]}
                fontSize={12}
                fontFamily={Fonts.OpenSansBold700}
                fontColor={isSelected ? look.periodToggleActiveText : look.periodToggleRestingText}
              />
            </TouchableOpacity>
          );
        })}
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  rim: { alignSelf: 'flex-start', padding: 1, borderRadius: 17 },
  track: { flexDirection: 'row', borderRadius: 16 },
  option: { height: 32, justifyContent: 'center', paddingHorizontal: 11, borderRadius: 16 },
});
