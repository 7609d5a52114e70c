/**
 * Sums up a batch of uploads: a record with an id counts as stored, one without as failed, and
 * both lists keep the order of the records.
 */
export interface FileToUpload {
  uri: string;
  name?: string | null;
  /** A camera photo brings its content along. */
  base64?: string | null;
}

export interface UploadRecord {
  file: FileToUpload;
  /** Missing when the file was not stored. */
  result?: { id?: string | null } | null;
}

interface DocumentUploadSummary {
  documentIds: string[];
  failedDocumentNames: string[];
  requestedCount: number;
}

export function processUploadedDocuments(records: UploadRecord[], requestedCount: number): DocumentUploadSummary {
  const failed = records.filter(({ result }) => !result?.id);
  // flatMap drops the empty array that stands in for a missing id, so documentIds may be shorter
  // than records.
  return {
    documentIds: records.flatMap(({ result }) => result?.id || []),
    failedDocumentNames: failed.map(({ file }, index) => file.name?.trim() ?? `Document #${index + 1}`),
    requestedCount,
  };
}
