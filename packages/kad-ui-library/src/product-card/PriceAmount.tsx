/*
 * Splits an amount into rands and cents and draws them as two texts side by side, aligned at the
 * top so that the smaller cents look raised.
 */
import { StyleSheet, View } from 'react-native';
import { Fonts } from '../fonts';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { determineTextSize } from './cardSizes';

export interface PriceAmountProps {
  /** In rands. */
  price: number;
  size?: number;
  /** For a struck-through amount. */
  centsSize?: number;
  color?: string;
  currencySymbol?: string;
  strikeThrough?: boolean;
  testID?: string;
}

/** Large rands with small raised cents. */
export function PriceAmount({
  price,
  size = 16,
  centsSize,
  color = theme.colors.charcoalDark,
  currencySymbol = '',
  strikeThrough = false,
  testID = '',
}: PriceAmountProps) {
  // Rounds to two decimals, so there are cents to show even for a whole amount: 36.99 gives "36"
  // and "99", 5 gives "5" and "00".
  const [rands, cents] = price.toFixed(2).split('.');
  const randsSize = determineTextSize(price, size, strikeThrough);
  // `centsSize` counts for a struck-through amount alone. In other cases, or when it is missing or
  // 0, the cents start from half of `size`: 8 for the default 16.
  const raisedSize = strikeThrough && centsSize ? centsSize : determineTextSize(price, size / 2);
  const look = strikeThrough ? styles.struck : styles.plain;
  return (
    <View testID={testID} style={styles.row}>
      <CustomText
        value={`${currencySymbol}${rands}`}
        testID={`${testID}-rands`}
        style={[look, { color, fontSize: randsSize, lineHeight: randsSize + 0.5 }]}
      />
      <CustomText
        value={`.${cents}`}
        testID={`${testID}-cents`}
        style={[look, { color, fontSize: raisedSize, lineHeight: raisedSize }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', marginRight: theme.margin / 2 },
  plain: { fontFamily: Fonts.OpenSansExtraBold800 },
  struck: { fontFamily: Fonts.OpenSansBold700, textDecorationLine: 'line-through' },
});
