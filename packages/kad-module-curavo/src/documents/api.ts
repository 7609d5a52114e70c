/*
 * Reads, deletes and uploads pharmacy documents. A batch goes through uploadMultipleDocuments,
 * which hands the files to uploadFile in turn; that reads the content, sends it with
 * uploadDocument and notes the new id in uploadedIds. The batch then looks the ids up there, so a
 * file without an entry ends up among the failed ones in the summary.
 */
import type { DocumentContext, DocumentUpload, SubmittedDocument } from 'kad-contracts/pharmacy';
import { captureException, defineWrite, lookIn, readFileAsBase64, rememberCustomer } from 'kad-engine';
import { noId, PHARMACY_BASE_URL, PHARMACY_DOCUMENT_V1_BASE_URL, pharmacyRequest, pharmacyWrite } from '../requests';
import { type FileToUpload, processUploadedDocuments, type UploadRecord } from './uploadSummary';

const DOCUMENTS = `${PHARMACY_BASE_URL}/${PHARMACY_DOCUMENT_V1_BASE_URL}`;

/** A file of 5 MB is 6.7 MB of JSON, which a slow network does not carry in the usual 30 seconds. */
const UPLOAD_TIMEOUT = 120_000;

/**
 * Encoding keeps an id that contains a slash or a question mark within one path segment.
 */
export const documentUrl = (id: string) => `${DOCUMENTS}/${encodeURIComponent(id)}`;

const getDocuments = () => pharmacyRequest<SubmittedDocument[]>(DOCUMENTS);

/** By file, so that a second press of the form's button does not upload again. */
const uploadedIds = new WeakMap<FileToUpload, string>();

export const PharmacyDocumentApi = {
  getDocument: async (id: string) => (id ? pharmacyRequest(documentUrl(id)) : noId()),

  getDocuments,

  deleteDocument: defineWrite({
    subject: (id: string) => id,
    send: (id) => (id ? pharmacyWrite('DELETE', documentUrl(id)) : noId()),
    // True once no listed document bears the id, which includes an empty list.
    look: (id) => lookIn(getDocuments(), (documents) => Object.values(documents).every((each) => each.id !== id)),
  }),

  uploadDocument: defineWrite({
    subject: ({ context, fileName }: DocumentUpload) => `${context} ${fileName}`,
    send: (upload) => pharmacyWrite<SubmittedDocument>('POST', DOCUMENTS, upload, { timeout: UPLOAD_TIMEOUT }),
    noLook: 'The list tells files apart by name only. A second copy, which nothing refers to, does no harm.',
  }),

  /** One file after another; a failure does not stop the batch, a sign-out does. */
  async uploadMultipleDocuments(files: FileToUpload[] | null | undefined, context: DocumentContext) {
    const isSameCustomer = rememberCustomer();
    const records: UploadRecord[] = [];
    for (const [index, file] of (files ?? []).entries()) {
      const fileName = file.name ?? `document-${index}`;
      if (isSameCustomer() && !uploadedIds.has(file)) await uploadFile(file, { fileName, context });
      // A record is added even when nothing was sent. With three files and one failure the summary
      // has two ids, one failed name and a requestedCount of 3.
      records.push({ file, result: { id: uploadedIds.get(file) } });
    }
    return processUploadedDocuments(records, records.length);
  },
};

async function uploadFile(file: FileToUpload, upload: Omit<DocumentUpload, 'data'>) {
  const isSameCustomer = rememberCustomer();
  const data = await contentOf(file);
  // Reading a file takes time, during which the customer may change. Without this second check,
  // one customer's file could be sent in another's session.
  if (data === undefined || !isSameCustomer()) return;
  const outcome = await PharmacyDocumentApi.uploadDocument({ ...upload, data });
  // Other outcomes leave no entry, so the next press tries the file again.
  if (outcome !== 'signed out' && outcome.state === 'done' && outcome.result.id)
    uploadedIds.set(file, outcome.result.id);
}

async function contentOf({ base64, uri }: FileToUpload) {
  try {
    return base64 || (await readFileAsBase64(uri));
  } catch (error) {
    // The error is reported here and not passed on, so one unreadable file does not reject the
    // whole batch.
    captureException(error instanceof Error ? error : new Error(String(error)));
    return undefined;
  }
}
