import type { WebViewProps } from 'kad-platform/web-view/types';
import { useRef } from 'react';
import type { APIResponse } from '../calls/types';
import { ToastyType } from '../constants';
import { rememberCustomer } from '../customer/rememberCustomer';
import { withLoader } from '../loader/withLoader';
import { showToast } from '../toasts/showToast';
import type { WriteFailure } from '../writes/defineWrite';
import { writeFailureText } from '../writes/writeFailureText';
import { EngineWebView } from './EngineWebView';

interface SavedCard {
  token?: string;
}

interface AddCardPageProps extends Pick<WebViewProps, 'source' | 'onShouldStartLoad' | 'onAddressChange'> {
  /** For a page that ends by going to an address, and not by a message. */
  isSuccessAddress?: (url: string) => boolean;
  successText?: string;
  /** Those that were saved before; undefined when they are not known. */
  earlierCards?: SavedCard[];
  /** Asked when the page reports a failure: it can also fail after the card was saved. */
  loadCards: () => Promise<APIResponse<SavedCard[]>>;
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
  earlierCards,
  loadCards,
  onAddressChange,
  onEnd,
  ...page
}: AddCardPageProps) {
  // A web view reports an address both when it begins and when it ends loading it.
  const hasEnded = useRef(false);

  const findFailure = async (): Promise<WriteFailure | undefined> => {
    const { ok, result: cards } = await withLoader(loadCards);
    const isAdded = earlierCards && cards?.some(({ token }) => earlierCards.every((card) => card.token !== token));
    return isAdded ? undefined : { state: 'unknown', isMissing: ok && !!earlierCards };
  };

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
