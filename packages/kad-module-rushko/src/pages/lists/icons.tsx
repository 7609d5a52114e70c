import { generateTestId } from 'kad-engine';
import {
  DARK,
  Drawing,
  heartLine,
  type IconProps,
  Line,
  pencilShape,
  type RootProps,
  Shape,
} from 'kad-ui-library/artwork';
import { Circle, G, Rect } from 'react-native-svg';

export function AddFriendsIcon({ color = DARK, ...root }: RootProps) {
  return (
    <Drawing width={24} height={19} viewBox="0 0 24 19" {...root}>
      <Line
        d="M5 5a4 4 0 1 0 8 0 4 4 0 1 0-8 0M1.5 18a7.5 6 0 0 1 15 0zM19.5 2v6.5M16.25 5.25h6.5"
        stroke={color}
        strokeWidth={1.65}
      />
    </Drawing>
  );
}

/** Nothing uses it yet. */
export function GalleryIcon({ color = DARK, width = 25, height = 25 }: IconProps) {
  return (
    <Drawing width={width} height={height} viewBox="0 0 25 25">
      {[3.5, 14.4].flatMap((x) =>
        [3.5, 14.4].map((y) => (
          <Rect key={`${x} ${y}`} x={x} y={y} width={7.15} height={7.15} stroke={color} strokeWidth={2} />
        )),
      )}
    </Drawing>
  );
}

export function HeartIconMyShop({ color, width, height }: IconProps) {
  return (
    <Drawing width={width} height={height} viewBox="0 0 33 30" testID={generateTestId('HeartIconMyShop')}>
      <G transform="translate(-.9 -2.6) scale(1.45)">
        <Shape d={heartLine} fill={color} opacity={0.6} />
        <Line d={heartLine} stroke={color} strokeWidth={1.5} />
      </G>
    </Drawing>
  );
}

export function ReplaceIconMyShop({ color, width = 34, height = 34 }: IconProps) {
  return (
    <Drawing width={width} height={height} viewBox="0 0 37 36">
      <Circle cx={18.5} cy={18} r={16.5} fill={color} fillOpacity={0.6} stroke={color} strokeWidth={2} />
      <Line d="M11 13.5h15m-4-4 4 4-4 4M26 22.5H11m4-4-4 4 4 4" stroke={color} />
    </Drawing>
  );
}

export function ListPhotoEditIcon({ size, color }: { size: number; color: string }) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24">
      <Shape d={pencilShape} fill={color} />
    </Drawing>
  );
}
