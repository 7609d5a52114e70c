import { generateTestId } from 'kad-engine';
import { View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { generateQrCodeValue } from './voucher';

interface QrCodeProps {
  value: string;
  color: string;
  testID: string;
}

export function QrCode({ value, color, testID }: QrCodeProps) {
  const content = generateQrCodeValue(value);
  if (!content) return null;
  return (
    <View accessible role="img" aria-label="Voucher QR code" testID={generateTestId(testID)}>
      <QRCode value={content} size={213} color={color} backgroundColor="transparent" />
    </View>
  );
}
