import type { DocumentContext, DocumentUpload, SubmittedDocument } from 'kad-contracts/pharmacy';
import { captureException, readFileAsBase64, rememberCustomer } from 'kad-engine';
import { noId, PHARMACY_BASE_URL, PHARMACY_DOCUMENT_V1_BASE_URL, pharmacyRequest } from '../requests';
import { type FileToUpload, processUploadedDocuments, type UploadRecord } from './uploadSummary';

const DOCUMENTS = `${PHARMACY_BASE_URL}/${PHARMACY_DOCUMENT_V1_BASE_URL}`;

/** A file of 5 MB is 6.7 MB of JSON, which a slow network does not carry in the usual 30 seconds. */
const UPLOAD_TIMEOUT = 120_000;

export const documentUrl = (id: string) => `${DOCUMENTS}/${encodeURIComponent(id)}`;

export const PharmacyDocumentApi = {
  getDocument: (id: string) => (id ? pharmacyRequest('GET', documentUrl(id)) : noId()),

  deleteDocument: (id: string) => (id ? pharmacyRequest('DELETE', documentUrl(id)) : noId()),

  getDocuments: () => pharmacyRequest<SubmittedDocument[]>('GET', DOCUMENTS),

  uploadDocument: (data: DocumentUpload) =>
    pharmacyRequest<SubmittedDocument>('POST', DOCUMENTS, { data, timeout: UPLOAD_TIMEOUT }),

  /** One file after another; a failure does not stop the batch, a sign-out does. */
  async uploadMultipleDocuments(files: FileToUpload[] | null | undefined, context: DocumentContext) {
    const isSameCustomer = rememberCustomer();
    const records: UploadRecord[] = [];
    for (const [index, file] of (files ?? []).entries()) {
      const data = await contentOf(file);
      const fileName = file.name ?? `document-${index}`;
      const canSend = data !== undefined && isSameCustomer();
      const response = canSend ? await PharmacyDocumentApi.uploadDocument({ fileName, context, data }) : undefined;
      records.push({ file, result: response?.result });
    }
    return processUploadedDocuments(records, records.length);
  },
};

async function contentOf({ base64, uri }: FileToUpload) {
  try {
    return base64 || (await readFileAsBase64(uri));
  } catch (error) {
    captureException(error instanceof Error ? error : new Error(String(error)));
    return undefined;
  }
}
