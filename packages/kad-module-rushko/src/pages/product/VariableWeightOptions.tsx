// No screen uses this yet.

import type { WeightRange } from 'kad-contracts/catalogue';
import { CustomText, Fonts, selectedState, TouchRoom, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity } from 'react-native';

const { colors } = theme;

interface VariableWeightOptionsProps {
  weightRange: WeightRange;
  isSelected: boolean;
  onPress: () => void;
}

/** One weight range of a product, as a chip. */
export function VariableWeightOptions({ weightRange, isSelected, onPress }: VariableWeightOptionsProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...selectedState(isSelected)}
      onPress={() => onPress()}
      style={[styles.chip, { backgroundColor: isSelected ? colors.brindleTeal : colors.skyLight }]}
    >
      <TouchRoom />
      <CustomText
        value={`${weightRange.minimumValue}g - ${weightRange.maximumValue}g`}
        fontSize={14}
        lineHeight={16}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={isSelected ? colors.white : colors.greyLight}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: { margin: 10, paddingVertical: 12, paddingHorizontal: 16, alignItems: 'center', borderRadius: 29 },
});
