import { Image, type ImageProps } from 'expo-image';
import { type RemoteSource, useAuthenticatedSource } from './useAuthenticatedSource';

interface AuthenticatedImageProps extends Omit<ImageProps, 'source'> {
  source: RemoteSource;
}

/** A picture that only the signed-in customer may fetch. It keeps its room while it loads. */
export function AuthenticatedImage({ source, ...image }: AuthenticatedImageProps) {
  const authenticated = useAuthenticatedSource(source);
  // Cached in memory only: scripts and portraits must not stay on the phone after a sign-out.
  return <Image key={source.uri} cachePolicy="memory" {...image} source={authenticated} />;
}
