/*
 * Shows a star, the rating and the number of voters in brackets in one row, so 4.5 and 12 read as
 * "4.5 (12)".
 */
import { StyleSheet, View } from 'react-native';
import { Fonts } from '../fonts';
import { StarIcon } from '../icons/delivery';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

export interface ProductRating {
  rating: number;
  totalVoters: number;
}

export function ProductRating({ rating, totalVoters }: ProductRating) {
  return (
    <View style={styles.row}>
      <StarIcon fill={theme.colors.brindleTeal} />
      <CustomText value={rating} style={styles.rating} />
      <CustomText value={`(${totalVoters})`} style={styles.voters} />
    </View>
  );
}

/**
 * Spread into both text styles, so that the two figures keep one font and size and differ in
 * colour alone. It must stand above the style sheet, which reads it on loading.
 */
const text = { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 10 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  rating: { ...text, color: theme.colors.charcoalbase },
  voters: { ...text, color: theme.colors.greyLightest },
});
