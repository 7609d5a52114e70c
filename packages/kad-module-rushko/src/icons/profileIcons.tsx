import { Drawing, Line, lines } from 'kad-ui-library/artwork';

interface LinkIconProps {
  width?: number;
  height?: number;
  color?: string;
}

const linkIcon =
  (drawing: string, testID?: string) =>
  ({ width = 24, height = 24, color = '#212B36' }: LinkIconProps) => (
    <Drawing viewBox="0 0 24 24" width={width} height={height} testID={testID}>
      <Line d={drawing} stroke={color} />
    </Drawing>
  );

export const BankCardsIcon = linkIcon(lines.creditCard);
export const WalletIcon = linkIcon(lines.wallet);
export const SavedAddressIcon = linkIcon(lines.mapPin);
export const ReturnIcon = linkIcon(lines.box, 'return-icon');
export const HelpIcon = linkIcon(lines.lifebuoy, 'help-icon');
export const DigitalDeliveriesIcon = linkIcon(lines.smartphone);
