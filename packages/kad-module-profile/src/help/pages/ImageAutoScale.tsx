import { Image, useImage } from 'expo-image';
import { FAQ_BASE_URL, generateTestId } from 'kad-engine';

const SMALLEST = 100;

/** A picture of the content service in its own size, but never wider than the page. Nothing until the size is known. */
export function ImageAutoScale({ source, alt = '' }: { source: string; alt?: string }) {
  const picture = useImage(`${FAQ_BASE_URL}/${source}`, { onError: () => {} });
  if (!picture?.width || !picture.height) return null;
  const width = Math.max(picture.width, SMALLEST);
  const aspectRatio = width / Math.max(picture.height, SMALLEST);
  return (
    <Image
      source={picture}
      accessibilityLabel={alt}
      contentFit="contain"
      testID={generateTestId('auto-scale-image')}
      style={{ width, maxWidth: '100%', aspectRatio, alignSelf: 'center' }}
    />
  );
}
