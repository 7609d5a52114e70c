import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

interface PriceDisplayProps {
  /** Rands. */
  price: number;
  currencySymbol?: string;
  size?: number;
  color?: string;
  strikeThrough?: boolean;
  /** Where the line crosses the rands, in percent of their height. */
  top?: number;
}

/** Large rands with small, raised cents. */
export function PriceDisplay({ price, currencySymbol, size, color, strikeThrough, top }: PriceDisplayProps) {
  const [rands, cents] = price.toFixed(2).split('.');
  const fontSize = size || 16;
  const lineHeight = fontSize + 2;
  const fontColor = color ?? theme.colors.charcoalDark;
  return (
    <View style={styles.price}>
      <View>
        <CustomText
          value={`${currencySymbol ?? ''}${rands}`}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontSize={fontSize}
          lineHeight={lineHeight}
          fontColor={fontColor}
        />
        {strikeThrough && <View style={[styles.randsLine, { top: `${top ?? 0}%`, backgroundColor: fontColor }]} />}
      </View>
      <View>
        <CustomText
          value={`.${cents}`}
          fontFamily={Fonts.OpenSansBold700}
          fontSize={fontSize / 2}
          lineHeight={lineHeight / 2}
          fontColor={fontColor}
        />
        {strikeThrough && <View style={[styles.centsLine, { backgroundColor: fontColor }]} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  price: { flexDirection: 'row', marginRight: theme.margin / 2 },
  randsLine: { position: 'absolute', width: '100%', height: 2, marginTop: 2 },
  centsLine: { position: 'absolute', top: '10%', left: '15%', width: '85%', height: 1.5, marginTop: 2 },
});
