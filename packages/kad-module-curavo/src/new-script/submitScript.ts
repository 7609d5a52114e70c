import type { ScriptUpload } from 'kad-contracts/pharmacy';
import { NEW_SCRIPT_CONTEXT } from '../constants';
import { uploadDocuments } from '../documents/uploads';
import { showWriteFailure } from '../handleApiCall';
import { PharmacyScriptApi } from '../scripts/api';
import { changesNotSentModal } from '../ui/modals';
import type { ScriptDraft } from './addNewScriptRules';

/**
 * Uploads the document, unless there is an e-script, and sends the script. False: the customer has been told. `form`
 * names the page that was filled in.
 */
export async function submitScript(draft: ScriptDraft, form: string) {
  const script = await prepareScript(draft);
  if (!script) return false;
  const outcome = await PharmacyScriptApi.uploadScript(script, form);
  if (outcome === 'signed out') return false;
  if (outcome.state !== 'done') {
    showWriteFailure(outcome, "We couldn't submit your script right now. Please try again in a few moments.");
    return false;
  }
  // An earlier press has sent it, unseen. The service has no call that changes a script.
  if (JSON.stringify(outcome.args) !== JSON.stringify(script)) changesNotSentModal('script');
  return true;
}

async function prepareScript(draft: ScriptDraft): Promise<ScriptUpload | undefined> {
  const { eScriptReference } = draft;
  const script = {
    patientID: draft.selectedPatient?.id ?? '',
    patientConsent: draft.patientConsent,
    allowGenerics: draft.allowGenerics,
    notesToPharmacist: draft.currentMedicationAndNotes,
    noNotesToPharmacist: draft.noCurrentMedicationAndNotes,
  };
  if (eScriptReference) return { ...script, eScriptReference };
  const attachmentIDs = await uploadDocuments(draft.pickedScriptDocuments, NEW_SCRIPT_CONTEXT);
  return attachmentIDs && { ...script, attachmentIDs };
}
