import type { SubmittedDocument } from 'kad-contracts/pharmacy';

const NO_CURRENT_MEDICATION_AND_NOTES_LABEL = 'No other medication or notes to declare.';

export function getUploadedScriptType(attachments?: SubmittedDocument[] | null, eScriptReference?: string | null) {
  if (eScriptReference) return 'e-script';
  return attachments?.length ? 'document-upload' : 'in-store';
}

export function getCurrentMedicationAndNotesDisplay(notesToPharmacist?: string | null, noNotes?: boolean | null) {
  const notes = notesToPharmacist?.trim();
  if (notes) return { kind: 'notes', value: notes } as const;
  return noNotes ? ({ kind: 'none', value: NO_CURRENT_MEDICATION_AND_NOTES_LABEL } as const) : null;
}

const CANCEL = {
  ctaTitle: 'Cancel Script',
  onSuccessToastyMessage: 'Script cancelled',
  confirmationModalConfig: {
    message:
      'The script will be moved to your script history. To order from it again, you’ll need to re-upload the script.',
    primaryActionText: 'Cancel Script',
    secondaryActionText: 'Keep Script',
  },
};

const ARCHIVE = {
  ctaTitle: 'Move To History',
  onSuccessToastyMessage: 'Script moved to history',
  confirmationModalConfig: {
    message: 'You won’t be able to order from this script again.',
    primaryActionText: 'Move To History',
    secondaryActionText: 'Cancel',
  },
};

export function getSecondaryCtaConfig(canCancel?: boolean | null, canArchive?: boolean | null) {
  if (canCancel) return CANCEL;
  return canArchive ? ARCHIVE : null;
}
