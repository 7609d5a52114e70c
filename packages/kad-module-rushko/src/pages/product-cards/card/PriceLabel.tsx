// No screen uses this yet.

import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

interface PriceLabelProps {
  /** Whole rands; the cents always read ".99". */
  item: { productPrice: number | string };
  color?: string;
  isPriceCrossed?: boolean;
}

export function PriceLabel({ item, color = theme.colors.kudoSavings, isPriceCrossed }: PriceLabelProps) {
  const text = { fontColor: color, fontFamily: Fonts.OpenSansBold700 };
  return (
    <View style={styles.price}>
      <CustomText {...text} value={`R${item.productPrice}`} fontSize={20} />
      <CustomText {...text} value=".99" fontSize={10} />
      {isPriceCrossed && <View style={styles.line} />}
    </View>
  );
}

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignSelf: 'flex-start' },
  line: { position: 'absolute', left: 0, right: 0, bottom: 11, height: 1, backgroundColor: theme.colors.greyLighter },
});
