import type { DocumentContext } from 'kad-contracts/pharmacy';
import { captureException, rememberCustomer } from 'kad-engine';
import { NEW_SCRIPT_CONTEXT, PROFILE_PICTURE_CONTEXT } from '../constants';
import { showDocumentUploadErrorModal } from '../ui/modals';
import { somethingWentWrongModal } from '../ui/somethingWentWrongModal';
import { PharmacyDocumentApi } from './api';
import type { PickedMedia } from './pickedMedia';

/** The ids of all files, in their order. When one is missing, the customer is told and there are none. */
export async function uploadDocuments(files: PickedMedia[], context: DocumentContext) {
  const isSameCustomer = rememberCustomer();
  const { documentIds, failedDocumentNames } = await PharmacyDocumentApi.uploadMultipleDocuments(files, context);
  if (!isSameCustomer()) return undefined;
  if (documentIds.length === files.length) return documentIds;
  const word = context === NEW_SCRIPT_CONTEXT ? 'script' : undefined;
  showDocumentUploadErrorModal(files.length, documentIds.length, failedDocumentNames, word);
  return undefined;
}

/** The picture's id; without one the customer has been shown the message. */
export async function uploadProfilePicture(picture: PickedMedia, errorMessage: string) {
  const isSameCustomer = rememberCustomer();
  const { documentIds } = await PharmacyDocumentApi.uploadMultipleDocuments([picture], PROFILE_PICTURE_CONTEXT);
  if (!isSameCustomer()) return undefined;
  if (!documentIds[0]) {
    captureException(new Error('Could not upload profile picture'));
    somethingWentWrongModal(errorMessage);
  }
  return documentIds[0];
}
