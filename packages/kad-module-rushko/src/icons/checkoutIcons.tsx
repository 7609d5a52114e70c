import { theme } from 'kad-ui-library';
import { bagLine, clockLine, DARK, Drawing, Line, tagLine } from 'kad-ui-library/artwork';
import { Circle } from 'react-native-svg';
import { LineIcon } from './LineIcon';

interface IconProps {
  size?: number;
  color?: string;
}

const drawn = (line: string) =>
  function Icon({ size = 24, color }: IconProps) {
    return <LineIcon line={line} size={size} color={color} />;
  };

export const ClockIcon = drawn(clockLine);
export const ShoppingBagIcon = drawn(bagLine);
export const PromoIcon = drawn(tagLine);
export const PhoneIcon = drawn(
  'M5 3h3.5L10 7.5 8 9.5a13 13 0 0 0 6.5 6.5l2-2 4.5 1.5V19a2 2 0 0 1-2 2A16 16 0 0 1 3 5a2 2 0 0 1 2-2',
);
export const InstructionIcon = drawn('M12 3v3M12 13v8M9 21h6M5 6h12l3 3.5L17 13H5z');
export const NoteIcon = drawn('M5 4h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H9l-6 4V6a2 2 0 0 1 2-2M7.5 8.5h9M7.5 12.5h5.5');
export const FreeDeliveryIcon = drawn(
  'M3.5 8h17v4h-17zM5.5 12v8h13v-8M12 8v12M12 8c-1-4-5-5-5-2.2C7 7.5 9.5 8 12 8c2.5 0 5-.5 5-2.2C17 3 13 4 12 8',
);
export const AddCardIcon = drawn('M12 18H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h15a2 2 0 0 1 2 2v5M2 9.5h19M19 15v6M16 18h6');

/** A coin above an open hand. */
export function DriverTipIcon({ size = 24, color = DARK }: IconProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={13.5} cy={6.5} r={3.75} fill={theme.colors.alertMedium} stroke={color} strokeWidth={1.75} />
      <Line
        d="M2 14v7M2 15l4-1.5h6.5a1.75 1.75 0 0 1 0 3.5H9.5M14 16l5.5-2a1.7 1.7 0 0 1 1.7 2.9L14 21l-7-1H2"
        stroke={color}
        strokeWidth={1.75}
      />
    </Drawing>
  );
}
