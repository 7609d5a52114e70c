import { generateTestId } from 'kad-engine';
import { View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { generateQrCodeValue } from './voucher';

interface QrCodeProps {
  value: string;
  size?: number;
  color?: string;
  backgroundColor?: string;
  testID?: string;
}

export function QrCode({
  value,
  size = 213,
  color = 'black',
  backgroundColor = 'transparent',
  testID = 'qr-code',
}: QrCodeProps) {
  const content = generateQrCodeValue(value);
  if (!content) return null;
  return (
    <View accessible role="img" aria-label="Voucher QR code" testID={generateTestId(testID)}>
      <QRCode value={content} size={size} color={color} backgroundColor={backgroundColor} />
    </View>
  );
}
