/*
 * Turns the service's document records into entries that the viewer can show and share, each with
 * its authenticated source. A customer who is signed out gets an empty list, because no source can
 * be built.
 */
import type { SubmittedDocument } from 'kad-contracts/pharmacy';
import { type AuthenticatedSource, buildPharmacyDocumentSourceById } from './sources';

export interface ViewableDocument {
  id: string;
  kind: 'image' | 'pdf';
  source: AuthenticatedSource;
  fileName?: string;
  mimeType: string;
}

/**
 * For example, 'image/png' is an image, while 'text/plain' is unknown and its document is left
 * out.
 */
function inferDocumentKind(type: string) {
  if (type.includes('pdf')) return 'pdf';
  return type.startsWith('image/') ? 'image' : 'unknown';
}

/** Leaves out what cannot be fetched or shown. */
export function resolveSubmittedDocuments(documents?: SubmittedDocument[] | null): ViewableDocument[] {
  return (documents ?? []).flatMap(({ id, type, fileName }) => {
    if (!type) return [];
    const source = buildPharmacyDocumentSourceById(id);
    const kind = inferDocumentKind(type);
    if (!source || kind === 'unknown') return [];
    // A PDF gets the plain type, so 'application/pdf; version=1.7' becomes 'application/pdf'; an
    // image keeps its own.
    return [{ id, kind, source, fileName: fileName ?? undefined, mimeType: kind === 'pdf' ? 'application/pdf' : type }];
  });
}
