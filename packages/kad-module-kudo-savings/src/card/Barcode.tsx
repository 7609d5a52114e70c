import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { barsOf } from './bars';
import { encodeBarcode } from './encodeBarcode';

interface BarcodeProps {
  value: string;
  /** The width of one module, unless the symbol would pass `maxWidth`. */
  lineWidth: number;
  height: number;
  maxWidth: number;
}

export function Barcode({ value, lineWidth, height, maxWidth }: BarcodeProps) {
  const { width, path } = barsOf(encodeBarcode(value), lineWidth, height, maxWidth);
  return (
    <View accessible role="img" aria-label="Card barcode">
      <Svg width={width} height={height}>
        <Path d={path} fill="black" />
      </Svg>
    </View>
  );
}
