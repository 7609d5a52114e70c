import { Button } from 'kad-ui-library';
import { alertLine } from 'kad-ui-library/artwork';
import { useStoreState } from '../store/hooks';
import { MessagePage } from './MessagePage';

interface CouldNotLoadProps {
  message?: string;
  onRetry: () => void;
  /** The emblem's and the button's, for a package with colours of its own. */
  colors?: { line: string; disc: string; button: string };
}

/** In place of a page whose content did not come. */
export function CouldNotLoad({ message = 'Please try again in a few moments.', onRetry, colors }: CouldNotLoadProps) {
  // A dialog that tells of the failure comes first, and alone.
  const isDialogOpen = useStoreState((state) => state.ui.modal.config.isVisible);
  if (isDialogOpen) return null;
  return (
    <MessagePage
      drawing={alertLine}
      color={colors?.line}
      discColor={colors?.disc}
      title="Something went wrong"
      text={message}
      testID="could-not-load"
    >
      <Button variant="primary" title="Retry" onPress={onRetry} style={colors && { backgroundColor: colors.button }} />
    </MessagePage>
  );
}
