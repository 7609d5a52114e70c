/*
 * Loads the saved recipients page by page and provides the calls that create, update and delete
 * them. Each write runs under a loader, reloads the list where needed and then reports by toast or
 * dialog. Numbers are checked before a create, and before an update that changes the number.
 * Deleted ids are also kept locally, so a removed recipient disappears even when no reload
 * follows.
 */
import type { RecipientInput, SavedRecipient } from 'kad-contracts/recipients';
import {
  ask,
  showToast,
  ToastyType,
  usePagedLoad,
  usePageLoader,
  useWrite,
  type WriteFailure,
  type WriteOutcome,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { validatePhoneNumber } from 'kad-ui-library';
import { useState } from 'react';
import { firstOfEach } from '../../../text/ids';
import { createRecipient, deleteRecipient, listRecipients, RECIPIENTS_PER_PAGE, updateRecipient } from '../api';
import { formatRecipientMobileForApi, getRecipientMobileForValidation } from './mobileNumbers';

const SEE_THROUGH = { isTransparent: true };

export type SavedRecipients = ReturnType<typeof useSavedRecipients>;

/** One screen's own copy of the recipients. Each change tells its own result. */
export function useSavedRecipients(onCreated?: (recipient: SavedRecipient) => void) {
  const list = usePagedLoad(['recipients'], ({ page }) => listRecipients({ page, size: RECIPIENTS_PER_PAGE }), {
    firstPage: 1,
    // A full page suggests there is another; a shorter one ends the paging. If the last page is
    // exactly full, one more request finds that out.
    nextPage: ({ recipients }, page) =>
      recipients?.filter(Boolean).length === RECIPIENTS_PER_PAGE ? page + 1 : undefined,
    itemsOf: ({ recipients }) => recipients?.filter((recipient) => !!recipient),
  });
  // Needed because a delete with no further pages skips the reload, leaving the deleted recipient
  // in `list.items`.
  const [removedIds, setRemovedIds] = useState<string[]>([]);
  usePageLoader(list.isLoading);

  /** The list is up to date before the customer is told. */
  const reloadAfter = <Result>(write: Promise<WriteOutcome<Result>>, reloadsOnSuccess = true) =>
    withLoader(async () => {
      // The write has already started when it is passed in; this only waits for it. A refused
      // write changed nothing, so the list stays. An unknown outcome may have gone through, so it
      // reloads whatever `reloadsOnSuccess` says.
      const outcome = await write;
      if (outcome === 'signed out' || outcome.state === 'refused') return outcome;
      if (outcome.state === 'unknown' || reloadsOnSuccess) await list.reload();
      return outcome;
    }, SEE_THROUGH);

  // `onCreated` runs after the reload, so a caller that selects the new id looks it up in the
  // refreshed list.
  const create = useWrite((input: RecipientInput) => reloadAfter(createRecipient(toBody(input))), {
    done({ recipient }) {
      tellSuccess('Recipient added');
      if (recipient) onCreated?.(recipient);
    },
    failed: (failure) => tellFailure(failure, 'We could not save this recipient right now.'),
  });

  const update = useWrite(
    ({ id }: SavedRecipient, input: RecipientInput) => reloadAfter(updateRecipient({ id, data: toBody(input) })),
    {
      done: () => tellSuccess('Recipient updated'),
      failed: (failure) => tellFailure(failure, 'We could not update this recipient right now.'),
    },
  );

  // The later pages move up by one: without a reload the next page would skip a recipient.
  const remove = useWrite((id: string) => reloadAfter(deleteRecipient(id), list.hasMore), {
    done(_result, id) {
      setRemovedIds((ids) => [...ids, id]);
      tellSuccess('Recipient removed');
    },
    failed: (failure) => tellFailure(failure, 'We could not delete this recipient right now.'),
  });

  // Rows can shift between pages while they are being loaded, so one recipient may arrive twice;
  // keeping one per id also keeps the list keys unique.
  return {
    list,
    savedRecipients: firstOfEach(list.items, ({ id }) => id).filter(({ id }) => !removedIds.includes(id)),
    createSavedRecipient: (input: RecipientInput) =>
      isValidRecipientMobile(input.mobile) ? create.send(input) : tellInvalidNumber(),
    updateSavedRecipient(recipient: SavedRecipient, input: RecipientInput) {
      // Both numbers are compared in the form that is sent, so "082 123 4567" equals a stored
      // "+27821234567". An unchanged number isn't checked again, which lets the customer rename a
      // recipient whose stored number would fail.
      const hasNewNumber = toBody(input).mobile !== formatRecipientMobileForApi(recipient.mobile);
      return hasNewNumber && !isValidRecipientMobile(input.mobile)
        ? tellInvalidNumber()
        : update.send(recipient, input);
    },
    deleteSavedRecipient: remove.send,
  };
}

/**
 * The result is compared with true because the validator may return something else for a bad
 * number. "821234567" is checked as "0821234567".
 */
export const isValidRecipientMobile = (mobile: string) =>
  validatePhoneNumber(getRecipientMobileForValidation(mobile), 'ZA') === true;

const toBody = ({ name, mobile }: RecipientInput) => ({
  name: name.trim(),
  mobile: formatRecipientMobileForApi(mobile),
});

const tellSuccess = (message: string) => showToast({ type: ToastyType.Success, message });

const tell = (message: string) => ask({ title: 'Something went wrong', message, primary: ['Got it'] });

const tellInvalidNumber = () =>
  tell('Please check that the number you have entered is a valid 10-digit South African number.');

function tellFailure(failure: WriteFailure, couldNot: string) {
  // Only a refusal carries the service's own message, which is preferred. A missing or empty one
  // falls back to the general text for that failure.
  const reason = failure.state === 'refused' && failure.error.response?.data?.message;
  tell(reason || writeFailureText(failure, couldNot));
}
