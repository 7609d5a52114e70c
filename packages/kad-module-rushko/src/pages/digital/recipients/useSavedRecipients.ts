import type { RecipientInput, SavedRecipient } from 'kad-contracts/recipients';
import {
  type APIResponse,
  ask,
  isRequestCanceled,
  mayHaveBeenCarriedOut,
  showToast,
  startLoaderTask,
  ToastyType,
  usePagedLoad,
  useSendOnce,
  withLoader,
} from 'kad-engine';
import { validatePhoneNumber } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { firstOfEach } from '../../../firstOfEach';
import { createRecipient, deleteRecipient, listRecipients, updateRecipient } from '../api';
import { formatRecipientMobileForApi, getRecipientMobileForValidation } from './mobileNumbers';

const PAGE_SIZE = 15;
const SEE_THROUGH = { isTransparent: true };

export type SavedRecipients = ReturnType<typeof useSavedRecipients>;

/** One screen's own copy of the recipients. Each change tells its own result. */
export function useSavedRecipients(onCreated?: (recipient: SavedRecipient) => void) {
  const list = usePagedLoad(['recipients'], ({ page }) => listRecipients({ page, size: PAGE_SIZE }), {
    firstPage: 1,
    nextPage: ({ recipients }, page) => (recipients?.filter(Boolean).length === PAGE_SIZE ? page + 1 : undefined),
    itemsOf: ({ recipients }) => recipients?.filter((recipient) => !!recipient),
  });
  const [removedIds, setRemovedIds] = useState<string[]>([]);
  useEffect(() => (list.isLoading ? startLoaderTask(SEE_THROUGH) : undefined), [list.isLoading]);

  /** A write without an answer may have been carried out: the list shows what is true before the failure is told. */
  const write = <Reply>(send: () => Promise<APIResponse<Reply>>, reloadsOnSuccess = true) =>
    withLoader(async () => {
      const response = await send();
      const needsReload = response.ok ? reloadsOnSuccess : mayHaveBeenCarriedOut(response);
      if (needsReload && !isRequestCanceled(response.error)) await list.reload();
      return response;
    }, SEE_THROUGH);

  const create = useSendOnce(async (_attempt, input: RecipientInput) => {
    if (!isValidRecipientMobile(input.mobile)) return tellInvalidNumber();
    const response = await write(() => createRecipient(toBody(input)));
    const recipient = response.result?.recipient;
    if (!recipient) return tellFailure(response, 'We could not save this recipient right now.');
    tellSuccess('Recipient added');
    onCreated?.(recipient);
  });

  const update = useSendOnce(async (_attempt, { id, mobile }: SavedRecipient, input: RecipientInput) => {
    const body = toBody(input);
    const hasNewNumber = body.mobile !== formatRecipientMobileForApi(mobile);
    if (hasNewNumber && !isValidRecipientMobile(input.mobile)) return tellInvalidNumber();
    const response = await write(() => updateRecipient(id, body));
    if (response.result?.recipient) tellSuccess('Recipient updated');
    else tellFailure(response, 'We could not update this recipient right now.');
  });

  const remove = useSendOnce(async (_attempt, id: string) => {
    // The later pages move up by one: without a reload the next page would skip a recipient.
    const response = await write(() => deleteRecipient(id), list.hasMore);
    if (!response.ok) return tellFailure(response, 'We could not delete this recipient right now.');
    setRemovedIds((ids) => [...ids, id]);
    tellSuccess('Recipient removed');
  });

  return {
    list,
    savedRecipients: firstOfEach(list.items, ({ id }) => id).filter(({ id }) => !removedIds.includes(id)),
    createSavedRecipient: create.send,
    updateSavedRecipient: update.send,
    deleteSavedRecipient: remove.send,
  };
}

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

function tellFailure({ error }: APIResponse, otherwise: string) {
  if (!isRequestCanceled(error)) tell(error?.response?.data?.message || otherwise);
}
