/*
 * Draws one row of the plan menus, with an icon, a label and a chevron, as a single button. The
 * label doubles as its accessible name.
 */
import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronRight } from '../../icons/arrows';

interface PlanMenuRowProps {
  icon: ReactNode;
  label: string;
  onPress: () => void;
  testID: string;
}

/**
 * The press handler is wrapped so that the press event does not reach the caller's function, which
 * is declared without arguments.
 */
export function PlanMenuRow({ icon, label, onPress, testID }: PlanMenuRowProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => onPress()}
      style={styles.row}
      testID={generateTestId(testID)}
    >
      <View style={styles.icon}>{icon}</View>
      <CustomText
        value={label}
        fontSize={16}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={theme.colors.charcoalbase}
        style={styles.label}
      />
      <ChevronRight />
    </TouchableOpacity>
  );
}

/**
 * The fixed icon column keeps the labels in line whether an icon is 24 or 32 wide. The label takes
 * the remaining width and so pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 32, alignItems: 'center' },
  label: { flex: 1 },
});
