import { Image } from 'expo-image';
import type { MyList } from 'kad-contracts/lists';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getImageURIFromFileId } from '../../../shop/catalogue/images';
import { GenericListPicture } from './pictures';

/** Empty for a list without a photo. */
export const photoAddressOf = (list: MyList | null) => getImageURIFromFileId(list?.ImageId) ?? '';

interface ListPictureProps {
  uri: string;
  listId?: string;
  isSquare?: boolean;
  blurRadius?: number;
}

/** Covers its parent with a list's photo; with a drawing where there is none, or it cannot be shown. */
export function ListPicture({ uri, blurRadius, ...generic }: ListPictureProps) {
  const [failedUri, setFailedUri] = useState<string>();
  if (!uri || uri === failedUri) return <GenericListPicture {...generic} />;
  return (
    <Image
      source={{ uri }}
      contentFit="cover"
      blurRadius={blurRadius}
      accessibilityLabel=""
      onError={() => setFailedUri(uri)}
      style={StyleSheet.absoluteFill}
    />
  );
}
