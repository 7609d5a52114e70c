/*
 * Keeps the files that customers upload for the pharmacy and serves them back to their owner. An
 * upload arrives as base64 text, is decoded and goes to `saveDocument`, which puts the bytes into
 * `shop.uploads` and a record with the resulting `uploadId` into the shop's state. Reading and
 * deleting by id, and linking a document to a patient, go through `ownDocument`. The JSON answers
 * use the short form of `asSubmitted`, which leaves out owner, context and upload id.
 */
import type { DocumentContext, SubmittedDocument } from 'kad-contracts/pharmacy';
import * as v from 'valibot';
import { typeOf } from '../core/fileTypes';
import { newObjectId } from '../core/objectId';
import { content, HttpReply, refuse } from '../core/reply';
import { del, get, post } from '../core/route';
import { text } from '../core/schemas';
import { defineService } from '../core/service';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { PHARMACY } from './paths';

interface PharmacyDocument {
  id: string;
  owner: string;
  fileName: string;
  type: string;
  context: DocumentContext;
  uploadId: string;
}

declare module '../core/shop' {
  interface State {
    pharmacyDocuments: { documents: PharmacyDocument[] };
  }
}

const DOCUMENTS = `${PHARMACY}/documents`;
/**
 * Applied to the base64 text, not to the decoded bytes: 7,340,032 characters carry at most
 * 5,505,024 bytes, which is 5.25 MiB.
 */
const MAX_BYTES = 7 * 1024 * 1024;

interface NewDocument extends Pick<PharmacyDocument, 'fileName' | 'context'> {
  bytes: Buffer;
  /** For seeds, whose drawings would not pass as an upload. */
  type?: string;
}

export function saveDocument(shop: Shop, customer: Customer, { bytes, type, ...file }: NewDocument): PharmacyDocument {
  // The fields are evaluated from top to bottom, so a file of unknown type is refused before its
  // bytes are saved.
  const document = {
    ...file,
    id: newObjectId(),
    owner: customer.uid,
    type: type ?? typeOf(bytes) ?? refuse(400, 'body.data: This is neither a PDF nor a picture'),
    uploadId: shop.uploads.save(bytes),
  };
  shop.state.pharmacyDocuments.documents.push(document);
  return document;
}

/** With a context, the document must have been uploaded for that purpose. */
export function ownDocument(shop: Shop, customer: Customer, id: string, context?: DocumentContext): PharmacyDocument {
  // Searches the documents of all customers, so that a foreign id answers 403 and only an unknown
  // one 404.
  const document = shop.state.pharmacyDocuments.documents.find((each) => each.id === id);
  if (!document) refuse(404, 'There is no such document');
  if (document.owner !== customer.uid) refuse(403, "This is another customer's document");
  if (context && document.context !== context) refuse(400, `The document was not uploaded as ${context}`);
  return document;
}

export const asSubmitted = ({ id, type, fileName }: PharmacyDocument): SubmittedDocument => ({ id, type, fileName });

/**
 * Filtering and mapping give a new array, so a caller cannot change the stored list through it.
 */
const documentsOf = (shop: Shop, { uid }: Customer) =>
  shop.state.pharmacyDocuments.documents.filter(({ owner }) => owner === uid).map(asSubmitted);

export const documentPath = (id: string) => `${DOCUMENTS}/${id}`;

const upload = v.object({
  fileName: v.string(),
  context: v.picklist(['profile-picture', 'profile-medical-aid', 'patient-new-script']),
  data: v.pipe(text, v.maxLength(MAX_BYTES, 'The file is too large')),
});

export const documentsService = defineService({
  name: 'pharmacyDocuments',
  seed: () => ({ documents: [] }),
  account: (shop, customer) => ({ pharmacyDocuments: documentsOf(shop, customer) }),
  routes: [
    post(DOCUMENTS, { body: upload }).answers<SubmittedDocument>(({ shop, customer, body: { data, ...file } }) =>
      asSubmitted(saveDocument(shop, customer, { ...file, bytes: Buffer.from(data, 'base64') })),
    ),

    get(DOCUMENTS).answers<SubmittedDocument[]>(({ shop, customer }) => documentsOf(shop, customer)),

    get(`${DOCUMENTS}/:id`).answers<HttpReply>(({ shop, customer, params }) => {
      const { type, uploadId } = ownDocument(shop, customer, params.id);
      const bytes = shop.uploads.read(uploadId) ?? refuse(404, 'The file is gone');
      return content(type, bytes, { 'cache-control': 'no-store' });
    }),

    del(`${DOCUMENTS}/:id`).answers<HttpReply>(({ shop, customer, params }) => {
      const { documents } = shop.state.pharmacyDocuments;
      // `ownDocument` returns the very object in the list, so `indexOf` finds it. A refusal ends
      // the call before `splice`, which would take -1 as the last document.
      documents.splice(documents.indexOf(ownDocument(shop, customer, params.id)), 1);
      return new HttpReply(204);
    }),
  ],
});
