import { generateTestId } from 'kad-engine';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronRight } from '../icons/arrows';
import { SpecialsIcon } from '../icons/benefits';
import { RowNote, RowTitle } from '../ui/rowTexts';
import { PROMO_CODE_COPY } from './copy';
import { PromoChip } from './PromoChip';

interface PromoCodeInstructionProps {
  isApplied: boolean;
  discountInfo?: string;
  onPress: () => void;
}

export function PromoCodeInstruction({ isApplied, discountInfo, onPress }: PromoCodeInstructionProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => onPress()}
      style={styles.row}
      testID={generateTestId('promo-code-instruction')}
    >
      <View testID={generateTestId('promo-code-icon-container')}>
        <SpecialsIcon />
      </View>
      <View style={styles.texts}>
        <View style={styles.heading}>
          <RowTitle value={PROMO_CODE_COPY.addPromoCodeCta} />
          {isApplied && <PromoChip />}
        </View>
        {isApplied && discountInfo ? <RowNote value={discountInfo} /> : null}
      </View>
      <ChevronRight />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 8 },
  texts: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
