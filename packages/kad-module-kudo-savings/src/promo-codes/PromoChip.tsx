import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { PROMO_CODE_COPY } from './copy';

const { colors } = theme;

export function PromoChip({ isCancelled = false, testID }: { isCancelled?: boolean; testID?: string }) {
  return (
    <View style={[styles.chip, isCancelled && styles.cancelled]} testID={testID}>
      <CustomText
        value={isCancelled ? PROMO_CODE_COPY.chipCancelled : PROMO_CODE_COPY.chipApplied}
        fontSize={12}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={isCancelled ? colors.greyLight : colors.positiveDark}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 15, backgroundColor: colors.positiveLight },
  cancelled: { backgroundColor: colors.skyLight },
});
