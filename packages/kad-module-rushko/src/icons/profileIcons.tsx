import {
  BankCard,
  DARK,
  type IconProps,
  Line,
  lifebuoyLine,
  Shape,
  SizedDrawing,
  walletCardShape,
} from 'kad-ui-library/artwork';
import { Circle } from 'react-native-svg';

export function BankCardsIcon() {
  return (
    <SizedDrawing box={[24, 18]}>
      <BankCard color={DARK} />
    </SizedDrawing>
  );
}

export function WalletIcon({ color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[25, 25]}>
      <Shape d={walletCardShape} fill={color} transform="translate(.5 .5)" />
    </SizedDrawing>
  );
}

/** A shop front under its sign board, with a magnifying glass before it. */
export function SavedAddressIcon() {
  return (
    <SizedDrawing box={[29, 23]} width={26} height={23}>
      <Line
        d="M3 2h20a1 1 0 0 1 1 1v4H2V3a1 1 0 0 1 1-1zM4 7v12a2 2 0 0 0 2 2h7M8 21v-7a1 1 0 0 1 1-1h3"
        stroke={DARK}
      />
      <Circle cx={20} cy={15} r={4} stroke={DARK} strokeWidth={2} />
      <Line d="M23 18l3.5 3.5" stroke={DARK} />
    </SizedDrawing>
  );
}

/** Never scaled: a larger size adds room to the right and below. */
export function HelpIcon({ width = 24, height = 25, color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[width, height]} testID="help-icon">
      <Line d={lifebuoyLine} stroke={color} />
    </SizedDrawing>
  );
}
