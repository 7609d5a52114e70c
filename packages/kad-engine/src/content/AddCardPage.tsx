import type { WebViewProps } from 'kad-platform/web-view/types';
import { useRef } from 'react';
import { ToastyType } from '../constants';
import { rememberCustomer } from '../customer/rememberCustomer';
import { showToast } from '../toasts/showToast';
import type { WriteFailure } from '../writes/defineWrite';
import { writeFailureText } from '../writes/writeFailureText';
import { EngineWebView } from './EngineWebView';

interface AddCardPageProps extends Pick<WebViewProps, 'source' | 'onShouldStartLoad' | 'onAddressChange'> {
  /** For a page that ends by going to an address, and not by a message. */
  isSuccessAddress?: (url: string) => boolean;
  successText?: string;
  /** The page can also fail after the card was saved. Gives nothing when it was. */
  findFailure?: () => Promise<WriteFailure | undefined>;
  /** Called once, when the customer has been told. */
  onEnd: (isCardAdded: boolean) => void;
}

/** What the page posts when it is done. */
const ADDED = 'wallet/addcard/success';
const NOT_ADDED = 'wallet/addcard/failure';

/** The services' own page, on which a bank card's number is typed: it never passes through the app. */
export function AddCardPage({
  isSuccessAddress,
  successText = 'Your card was added successfully',
  findFailure = async () => ({ state: 'unknown', isMissing: true }),
  onAddressChange,
  onEnd,
  ...page
}: AddCardPageProps) {
  // A web view reports an address both when it begins and when it ends loading it.
  const hasEnded = useRef(false);

  const end = async (isSuccess: boolean) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    const isSameCustomer = rememberCustomer();
    const failure = isSuccess ? undefined : await findFailure();
    if (!isSameCustomer()) return;
    showToast({
      type: failure ? ToastyType.Error : ToastyType.Success,
      message: failure ? writeFailureText(failure, 'Failed to add card') : successText,
      hasDismissButton: true,
    });
    onEnd(!failure);
  };

  return (
    <EngineWebView
      {...page}
      authenticated
      startInLoadingState
      accessibilityLabel="Add a bank card"
      onError={() => end(false)}
      onMessage={(text) => {
        if (isSuccessAddress) return;
        if (text === ADDED) end(true);
        else if (text === NOT_ADDED) end(false);
      }}
      onAddressChange={(url) => {
        onAddressChange?.(url);
        if (isSuccessAddress?.(url)) end(true);
      }}
    />
  );
}
