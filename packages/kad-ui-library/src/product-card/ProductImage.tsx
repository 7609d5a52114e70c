import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

const placeholder: number = require('./placeholder.svg');

export interface ProductImageProps {
  source: { uri?: string };
  style?: StyleProp<ImageStyle>;
  testID?: string;
}

/** A placeholder shows until the picture has loaded, and stays when there is none. */
export function ProductImage({ source, style, testID }: ProductImageProps) {
  return (
    <Image
      source={source.uri ? source : undefined}
      placeholder={placeholder}
      // An empty `alt` in the browser: the name of the product stands beside its picture.
      accessibilityLabel=""
      contentFit="contain"
      placeholderContentFit="contain"
      recyclingKey={source.uri}
      testID={testID}
      style={style}
    />
  );
}
