// No screen uses this yet.

import { handshakeLoader } from 'kad-engine';
import { VectorAnimation } from 'kad-platform/vector-animation';
import type { DimensionValue } from 'react-native';

interface LoaderProps {
  autoPlay?: boolean;
  loop?: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
}

export const Loader = ({ autoPlay, loop, width = '100%', height = 304 }: LoaderProps) => (
  <VectorAnimation source={handshakeLoader} autoPlay={autoPlay} loop={loop} style={{ width, height }} />
);
