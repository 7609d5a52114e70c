import { TouchRoom } from 'kad-ui-library';
import { TouchableOpacity } from 'react-native';
import { InfoRingIcon } from '../../icons/basketIcons';

interface InfoButtonProps {
  label: string;
  size: number;
  color: string;
  testID?: string;
  onPress?: () => void;
}

export function InfoButton({ label, testID, onPress, ...icon }: InfoButtonProps) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} testID={testID} onPress={onPress}>
      <TouchRoom />
      <InfoRingIcon {...icon} />
    </TouchableOpacity>
  );
}
