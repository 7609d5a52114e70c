import { generateTestId } from 'kad-engine';
import { Button, CustomText, Fonts, selectedState, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronDown, ChevronUp } from '../icons/arrows';
import { Coin } from '../icons/benefits';
import type { SavingsBreakdownEntry } from './breakdown';
import { SavingsRows } from './SavingsRows';

const { colors } = theme;

interface AccordionProps {
  /** With two entries, the customer can choose between them. */
  entries: SavingsBreakdownEntry[];
  activeIndex: number;
  setActiveIndex: (index: number) => void;
}

export function Accordion({ entries, activeIndex, setActiveIndex }: AccordionProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.panel}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <Coin />
        <CustomText
          value="View Savings Breakdown"
          fontSize={14}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.charcoalDark}
          style={styles.fill}
          testID={generateTestId('view-saving-breakdown')}
        />
        {isOpen ? <ChevronUp /> : <ChevronDown />}
      </TouchableOpacity>
      {isOpen && <SavingsRows entry={entries[activeIndex]} variant="accordion" />}
      {isOpen && entries.length > 1 && (
        <View style={styles.periods}>
          {['Since Joining', 'This Month'].map((title, index) => (
            <Button
              key={title}
              {...selectedState(index === activeIndex)}
              title={title}
              height={48}
              borderRadius={15}
              borderWidth={index === activeIndex ? 0 : 0.2}
              borderColor={colors.black}
              buttonColor={index === activeIndex ? colors.brindleKudosavingsPlus : colors.white}
              titleColor={colors.charcoalDark}
              fontSize={14}
              fontFamily={Fonts.OpenSansExtraBold800}
              onPress={() => setActiveIndex(index)}
              style={styles.fill}
              testID="filter-button"
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: { borderRadius: 15, backgroundColor: colors.skyLighter },
  header: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 12 },
  periods: { flexDirection: 'row', gap: 16, padding: 16 },
});
