import { PendingIcon, StatusTag, theme } from 'kad-ui-library';
import { View, type ViewProps } from 'react-native';

export function PendingStrip({ message, ...view }: { message: string } & Pick<ViewProps, 'testID' | 'style'>) {
  return (
    <View {...view}>
      <StatusTag label={message} icon={<PendingIcon size={12} color={theme.colors.curavoDarkTeal} />} />
    </View>
  );
}
