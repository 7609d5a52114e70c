import { boltLine, crossShape, Drawing, type IconProps, Line, Shape } from 'kad-ui-library/artwork';
import { Rect } from 'react-native-svg';

export function RoundCloseIcon({ width = 49, height = 48 }: IconProps) {
  return (
    <Drawing viewBox="0 0 49 48" width={width} height={height}>
      <Rect x={0.247375} width={width} height={height} rx={15} fill="#ECF0F4" opacity={0.2} />
      <Shape d={crossShape} fill="white" transform="translate(12.25 12)" />
    </Drawing>
  );
}

export function FlashLightIcon({ width = 49, height = 48 }: IconProps) {
  return (
    <Drawing viewBox="0 0 49 48" width={width} height={height}>
      <Line d={boltLine} stroke="white" transform="translate(12.5 12)" />
    </Drawing>
  );
}
