/*
 * Fetches the picture of one listed slip for a preview and saves such a picture to the device.
 * `open` fills the `slip` state and `close` empties it. `download` gets the picture from its
 * caller instead of that state, so it can close the preview first and still have the data to save.
 */
import {
  EncodingTypes,
  FileTypes,
  isRequestCanceled,
  showToast,
  ToastyType,
  useSendOnce,
  withLoader,
} from 'kad-engine';
import { useState } from 'react';
import { getFormattedTransactionDate } from '../format/dates';
import { showFailureToast } from '../ui/showFailureToast';
import { SlipsAndSavingsApi } from './api';
import type { ListedSlip } from './listedSlips';

/** The slip that is shown as a picture. */
export function useOpenSlip() {
  const [slip, setSlip] = useState<{ image: string; date: string }>();
  const close = () => setSlip(undefined);

  const { send: open } = useSendOnce(async (_attempt, listed: ListedSlip) => {
    const { result, error } = await withLoader(() => SlipsAndSavingsApi.getUserSlipImage(listed));
    const png = result?.response;
    if (png && typeof png === 'string') {
      setSlip({ image: `data:image/png;base64,${png}`, date: getFormattedTransactionDate(listed.startDateTime) });
    } else if (!isRequestCanceled(error)) {
      // An empty or non-text answer ends here too, but a cancelled request shows no message.
      showToast({ type: ToastyType.Error, message: "We couldn't open this slip. Please try again." });
    }
  });

  const { send: download } = useSendOnce(async (_attempt, source: string) => {
    // The preview closes whatever the outcome, so after a failed save the slip has to be opened
    // again.
    close();
    const saved = await withLoader(() =>
      SlipsAndSavingsApi.downloadSlipToDevice({ source, encoding: EncodingTypes.Base64, type: FileTypes.Photo }),
    );
    // Without any result neither branch runs and no toast appears.
    if (saved?.ok) showToast({ type: ToastyType.Success, message: 'Slip Downloaded' });
    else if (saved) showFailureToast(saved);
  });

  return { slip, open, close, download };
}
