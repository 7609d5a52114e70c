import { captureException } from 'kad-engine';
import type { WebViewError } from 'kad-platform/web-view/types';
import { useEffect, useRef } from 'react';
import { createWebviewError } from '../../../customer/payments/rules/webViewErrors';

const GRACE_MS = 1000;

/** A bank's pages hand over to one another, and some report an error as they go: only one that stays is fatal. */
export function useWebviewFatalErrorHandler(onFatalError: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastUrl = useRef('');
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    onLoadStart: () => clearTimeout(timer.current),
    onAddressChange(url: string) {
      if (!url || url === lastUrl.current) return;
      lastUrl.current = url;
      clearTimeout(timer.current);
    },
    onError(error: WebViewError) {
      // The failed page may report its own address afterwards, which is no move to another page.
      lastUrl.current = error.url;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        onFatalError();
        captureException(createWebviewError(error));
      }, GRACE_MS);
    },
  };
}
