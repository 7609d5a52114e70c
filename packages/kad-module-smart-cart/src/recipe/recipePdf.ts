/*
 * Downloads the recipe of a chat as a PDF into the share folder and hands it to the share sheet.
 * The download needs both an authorization and a user id, and it accepts only a successful PDF
 * reply. A file that is not to be shared is removed again.
 */
import { getAuthHeadersFor, rememberCustomer, SHARE_FOLDER } from 'kad-engine';
import { files } from 'kad-platform/files';
import { shareFile } from 'kad-platform/sharing';
import { NIMBI_API_TIMEOUT_MS } from '../constants';
import { getNimbiState } from '../delivery/state';
import { NIMBI_BASE_URL } from '../service/request';
import { sanitizeNimbiRecipePdfFileName } from './fileName';

const PDF = 'application/pdf';

/** Ends when the share sheet has closed. Throws when the download or the sheet fails. */
export async function shareNimbiRecipePdfForRecipe({ chatId, title }: { chatId: string; title: string }) {
  // Taken before the download, so that a change of customer during the wait is noticed.
  const isSameCustomer = rememberCustomer();
  const fileName = sanitizeNimbiRecipePdfFileName(title);
  const url = await downloadNimbiRecipePdf(chatId, fileName);
  if (isSameCustomer()) await shareFile({ url, fileName, mimeType: PDF });
  else await files.remove(url);
}

async function downloadNimbiRecipePdf(chatId: string, fileName: string): Promise<string> {
  const address = `${NIMBI_BASE_URL}/api/v1/chat/${encodeURIComponent(chatId)}/recipe-download`;
  const sent = await getAuthHeadersFor(address, { Accept: PDF, UserId: getNimbiState().mongoId });
  if (!sent.Authorization || !sent.UserId) throw new Error('Unable to share Nimbi recipe PDF: missing auth state');

  const source = { uri: address, headers: sent, timeout: NIMBI_API_TIMEOUT_MS };
  const { uri, status, headers } = await files.download(source, SHARE_FOLDER, fileName);
  // Header names may arrive in any case. Without a content type the reply passes as a PDF, and the
  // status alone decides.
  const type = Object.entries(headers).find(([name]) => name.toLowerCase() === 'content-type')?.[1] ?? PDF;
  const isSuccess = status >= 200 && status < 300;
  if (isSuccess && type.includes(PDF)) return uri;
  await files.remove(uri);
  throw new Error(
    isSuccess ? `Nimbi recipe PDF response was not a PDF: ${type}` : `Failed to download Nimbi recipe PDF: ${status}`,
  );
}
