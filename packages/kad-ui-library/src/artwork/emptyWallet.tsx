/*
 * Paints a flat picture from back to front: the disc and a shadow, the wallet's back, the note,
 * the wallet's front, then the coin and the clasp. Later shapes cover earlier ones, so moving the
 * note below the front would take it out of the wallet.
 */
import { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { Line, Masked } from '../icons/drawing';

/** No slips yet: a wallet with a note and a coin, on a pale disc 120 across. */
export function EmptyWallet() {
  // The front of the wallet reaches y 51 + 78 = 129, past the disc's lower edge at 120; the
  // circular mask cuts it there.
  return (
    <Masked by={<Circle cx={60} cy={60} r={60} fill="white" />}>
      <Circle cx={60} cy={60} r={60} fill="white" />
      <Circle cx={60} cy={60} r={60} fill="#FFECE8" />
      <Ellipse cx={60} cy={104} rx={50} ry={24.4444} fill="#E51F34" fillOpacity={0.3} />
      <Path d="M27 47a5 5 0 0 1 5-5h57a5 5 0 0 1 5 5v20H27z" fill="#C8141F" />
      <Path d="M42 29l43-6 5 36H46z" fill="#57B364" />
      <Rect x={22} y={51} width={76} height={78} rx={4.80306} fill="#FF4D58" />
      <Path d="M98 62v58H34z" fill="#FC3744" />
      <Line d="M29 58.5h62M29 108h62" stroke="#C8141F" strokeWidth={1.4} strokeDasharray="4 4" />
      <Circle cx={34} cy={45} r={14.5} fill="#FFDB08" />
      <Path d="M30 52.5v-15h5a4.3 4.3 0 0 1 0 8.6h-5m4.5 0l4.5 6.4" stroke="#E51F34" strokeWidth={2.6} />
      <Path d="M98 73H84a9 9 0 0 0 0 18h14z" fill="#E51F34" />
      <Circle cx={84.5} cy={82} r={3.4} fill="white" />
    </Masked>
  );
}
