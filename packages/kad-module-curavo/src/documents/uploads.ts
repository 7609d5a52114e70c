import type { DocumentContext } from 'kad-contracts/pharmacy';
import { captureException, endsAtSignOut } from 'kad-engine';
import { NEW_SCRIPT_CONTEXT, PROFILE_PICTURE_CONTEXT } from '../constants';
import { showDocumentUploadErrorModal } from '../ui/modals';
import { somethingWentWrongModal } from '../ui/somethingWentWrongModal';
import { PharmacyDocumentApi } from './api';
import type { PickedMedia } from './pickedMedia';

/** The ids of all files, in their order. When one is missing, the customer is told and there are none. */
export const uploadDocuments = endsAtSignOut(async (step, files: PickedMedia[], context: DocumentContext) => {
  const uploads = await step(PharmacyDocumentApi.uploadMultipleDocuments(files, context));
  const { documentIds, failedDocumentNames } = uploads;
  if (documentIds.length === files.length) return documentIds;
  const word = context === NEW_SCRIPT_CONTEXT ? 'script' : undefined;
  showDocumentUploadErrorModal(files.length, documentIds.length, failedDocumentNames, word);
  return undefined;
});

/** The picture's id; without one the customer has been shown the message. */
export const uploadProfilePicture = endsAtSignOut(async (step, picture: PickedMedia, errorMessage: string) => {
  const { documentIds } = await step(PharmacyDocumentApi.uploadMultipleDocuments([picture], PROFILE_PICTURE_CONTEXT));
  if (!documentIds[0]) {
    captureException(new Error('Could not upload profile picture'));
    somethingWentWrongModal(errorMessage);
  }
  return documentIds[0];
});
