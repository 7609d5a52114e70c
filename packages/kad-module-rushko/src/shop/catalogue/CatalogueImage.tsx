import { Image, type ImageProps } from 'expo-image';
import { View } from 'react-native';
import { getImageURIFromFileId } from './images';

interface CatalogueImageProps extends Pick<ImageProps, 'contentFit' | 'style'> {
  imageId?: string;
}

/** The picture of a tile or row, which has the label. Without a file it keeps its room. */
export function CatalogueImage({ imageId, contentFit = 'cover', style }: CatalogueImageProps) {
  if (!imageId) return <View style={style} />;
  return <Image source={getImageURIFromFileId(imageId)} contentFit={contentFit} accessibilityLabel="" style={style} />;
}

interface CircularImageProps {
  imageId?: string;
  size: number;
  backgroundColor?: string;
}

export function CircularImage({ imageId, size, backgroundColor }: CircularImageProps) {
  return (
    <CatalogueImage imageId={imageId} style={{ width: size, height: size, borderRadius: size, backgroundColor }} />
  );
}
