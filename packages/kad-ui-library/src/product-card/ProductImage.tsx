import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

const placeholder: number = require('./placeholder.svg');

export interface ProductImageProps {
  source: { uri?: string };
  style?: StyleProp<ImageStyle>;
  testID?: string;
}

/** A calm drawing stands in until the picture is there, and stays when there is none. */
export function ProductImage({ source, style, testID }: ProductImageProps) {
  return (
    <Image
      source={source.uri ? source : undefined}
      placeholder={placeholder}
      contentFit="contain"
      placeholderContentFit="contain"
      recyclingKey={source.uri}
      testID={testID}
      style={style}
    />
  );
}
