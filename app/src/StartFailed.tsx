import { MessagePage } from 'kad-engine';
import { hideSplashScreen } from 'kad-platform/splash-screen';
import { Button } from 'kad-ui-library';
import { alertLine } from 'kad-ui-library/artwork';
import { useEffect } from 'react';

export function StartFailed({ onRetry }: { onRetry: () => void }) {
  useEffect(hideSplashScreen, []);
  return (
    <MessagePage drawing={alertLine} title="Something went wrong" text="The app could not start.">
      <Button variant="primary" title="Try again" onPress={onRetry} />
    </MessagePage>
  );
}
