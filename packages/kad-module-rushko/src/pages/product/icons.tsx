import { theme } from 'kad-ui-library';
import { basketLine, Drawing, Line, pdfWord, Shape } from 'kad-ui-library/artwork';
import { Circle, Rect } from 'react-native-svg';

const { colors } = theme;

export function ShareIcon({ size, color }: { size: number; color: string }) {
  const ring = { r: 3, stroke: color, strokeWidth: 2 };
  return (
    <Drawing width={size} height={size} viewBox="0 0 48 48" testID="ShareIcon">
      <Circle {...ring} cx={17.5} cy={24} />
      <Circle {...ring} cx={30.5} cy={17.5} />
      <Circle {...ring} cx={30.5} cy={30.5} />
      <Line d="M20.4 22.6l7.2-3.6m-7.2 6.4l7.2 3.6" stroke={color} />
    </Drawing>
  );
}

export function ZoomIcon() {
  return (
    <Drawing width={48} height={48} viewBox="0 0 48 48">
      <Rect width={48} height={48} rx={15} fill={colors.skyLighter} />
      <Circle cx={23} cy={23} r={8} stroke={colors.black} strokeWidth={2} />
      <Line d="M29 29l4.5 4.5M20 23h6m-3-3v6" stroke={colors.black} />
    </Drawing>
  );
}

export function PlayIcon({ size, color }: { size: number; color: string }) {
  return (
    <Drawing width={0.9 * size} height={size} viewBox="0 0 9 10" testID="play-icon">
      <Line d="M1 1l7 4-7 4z" fill={color} stroke={color} />
    </Drawing>
  );
}

export function VideoPlayIcon(size: { width: number; height: number }) {
  return (
    <Drawing {...size} viewBox="0 0 76 55" testID="youtube-play-icon">
      <Rect width={76} height={55} rx={15} fill="#FF0000" />
      <Line d="M31 17.5l18 10-18 10z" fill={colors.white} stroke={colors.white} />
    </Drawing>
  );
}

export function PdfFileIcon({ size }: { size: number }) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24" testID="PdfFileIcon">
      <Line
        d="M14 1H5a2 2 0 0 0-2 2v18a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V8zm0 0v7h7"
        stroke={colors.skyDark}
        strokeWidth={1.5}
      />
      <Shape d={pdfWord} fill={colors.brindleTeal} transform="translate(6.4 13)" />
    </Drawing>
  );
}

export function BasketLimitIcon({ hasBackgroundColor }: { hasBackgroundColor: boolean }) {
  return (
    <Drawing width={32} height={32} viewBox="-6 -6 36 36">
      {hasBackgroundColor && <Circle cx={12} cy={12} r={18} fill={colors.errorLight} />}
      <Line d={basketLine} stroke={colors.errorDark} />
    </Drawing>
  );
}
