import { Button } from 'kad-ui-library';
import { alertLine } from 'kad-ui-library/artwork';
import { View } from 'react-native';
import { useStoreState } from '../store/hooks';
import type { EmblemProps } from './Emblem';
import { MessagePage } from './MessagePage';

interface CouldNotLoadProps extends Pick<EmblemProps, 'color' | 'discColor'> {
  message?: string;
  onRetry: () => void;
  buttonColor?: string;
}

/** In place of a page whose content did not come. */
export function CouldNotLoad({
  message = 'Please try again in a few moments.',
  onRetry,
  buttonColor,
  ...emblem
}: CouldNotLoadProps) {
  // A dialog that tells of the failure comes first, and alone. The room is kept, so that no footer jumps up.
  const isDialogOpen = useStoreState((state) => state.ui.modal.config.isVisible);
  if (isDialogOpen) return <View style={{ flexGrow: 1 }} />;
  return (
    <MessagePage drawing={alertLine} {...emblem} title="Something went wrong" text={message} testID="could-not-load">
      <Button
        variant="primary"
        title="Retry"
        onPress={onRetry}
        style={buttonColor && { backgroundColor: buttonColor }}
      />
    </MessagePage>
  );
}
