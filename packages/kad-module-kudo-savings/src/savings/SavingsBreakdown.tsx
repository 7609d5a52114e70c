import type { KsPlusSavings } from 'kad-contracts/plan';
import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SavingsPeriod } from '../constants';
import { fitFontSize } from '../ui/fitFontSize';
import { formatSavingsValue, getSavingsBreakdownData, SAVINGS_PERIODS } from './breakdown';
import { KsPeriodToggle } from './KsPeriodToggle';
import { SavingsRows } from './SavingsRows';

const { colors } = theme;
const heavy = { fontFamily: Fonts.OpenSansExtraBold800, fontColor: colors.charcoalDark };

interface SavingsBreakdownProps {
  savings?: KsPlusSavings;
  initialActiveIndex: number;
  isKSPlusLifetimeSavingsFeatureEnabled: boolean;
}

export function SavingsBreakdown(props: SavingsBreakdownProps) {
  const { savings, initialActiveIndex, isKSPlusLifetimeSavingsFeatureEnabled: hasLifetime } = props;
  const [index, setIndex] = useState(initialActiveIndex);
  const { width } = useWindowDimensions();
  const entry = getSavingsBreakdownData(savings, hasLifetime)[hasLifetime ? index : 0];
  const total = formatSavingsValue(entry?.totalSavings);
  return (
    <View testID={generateTestId('savings-breakdown')}>
      <CustomText
        {...heavy}
        value="You've saved"
        accessibilityRole="header"
        fontSize={28}
        textTransform="uppercase"
        style={styles.title}
      />
      <View style={styles.summary}>
        {hasLifetime && (
          <View>
            <KsPeriodToggle
              periods={SAVINGS_PERIODS}
              selectedId={SAVINGS_PERIODS[index] ?? SavingsPeriod.ThisMonth}
              onSelect={(id) => setIndex(SAVINGS_PERIODS.indexOf(id))}
              isKsPlusSubscriber
              trackColor={colors.greyLight}
              testID="savings-breakdown-period-toggle"
            />
          </View>
        )}
        <View aria-live="polite" testID={generateTestId('savings-breakdown-total')}>
          <CustomText {...heavy} value={total} fontSize={fitFontSize(total, 48, width - 32)} />
        </View>
      </View>
      <SavingsRows entry={entry} variant="breakdown" />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 16 },
  summary: { alignItems: 'center', gap: 16, paddingVertical: 24, borderTopWidth: 1, borderTopColor: colors.skyBase },
});
