import { Drawing, Line, type RootProps } from 'kad-ui-library/artwork';
import { Circle, Rect } from 'react-native-svg';
import { ReturnWalletIcon } from './returnIcons';

const SLATE = '#3A4857';

export const CreditsIcon = ({ size = 24 }: { size?: number }) => (
  <ReturnWalletIcon width={size} height={size} color="#212B36" />
);

/** A document under a question mark. */
export function PendingCreditsIcon({ size = 19, ...root }: RootProps & { size?: number }) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 19 19" {...root}>
      <Rect x={2} y={2.6} width={11.2} height={13.4} rx={1.32} stroke={SLATE} strokeWidth={1.4} />
      <Line d="M5.6 1.8h4M4.8 6.4h4.4M4.8 9.2h2" stroke={SLATE} strokeWidth={1.4} />
      <Circle cx={12.59} cy={12.75} r={5.28} fill={SLATE} />
      <Line d="M11 11.3a1.6 1.6 0 1 1 2.2 1.5c-.4.2-.6.4-.6.8M12.6 15.5h.01" stroke="white" strokeWidth={1.2} />
    </Drawing>
  );
}
