import type { ScriptDetailsRecord, ScriptUpload } from 'kad-contracts/pharmacy';
import { NEW_SCRIPT_CONTEXT } from '../constants';
import { fingerprintOf } from '../documents/pickedMedia';
import { uploadDocuments } from '../documents/uploads';
import { emptyWhenNotFound, silently } from '../handleApiCall';
import { PharmacyScriptApi } from '../scripts/api';
import { createSubmitOnce } from '../submitOnce';
import { changesNotSentModal } from '../ui/modals';
import type { ScriptDraft } from './addNewScriptRules';

const submitOnce = createSubmitOnce<ScriptUpload>({
  send: PharmacyScriptApi.uploadScript,
  errorMessage: "We couldn't submit your script right now. Please try again in a few moments.",
});

/** Uploads the document, unless there is an e-script, and sends the script. False: the customer has been told. */
export function submitScript(draft: ScriptDraft) {
  const { eScriptReference, pickedScriptDocuments: files } = draft;
  const request = {
    patientID: draft.selectedPatient?.id ?? '',
    patientConsent: draft.patientConsent,
    allowGenerics: draft.allowGenerics,
    notesToPharmacist: draft.currentMedicationAndNotes,
    noNotesToPharmacist: draft.noCurrentMedicationAndNotes,
  };
  const subject = `${request.patientID} ${eScriptReference || fingerprintOf(files)}`;
  const prepare = async () => {
    if (eScriptReference) return { ...request, eScriptReference };
    const attachmentIDs = await uploadDocuments(files, NEW_SCRIPT_CONTEXT);
    return attachmentIDs && { ...request, attachmentIDs };
  };
  // The service has no call that changes a script.
  const catchUp = async (script: ScriptDetailsRecord) => {
    const hasNotes = (script.notesToPharmacist ?? '').trim() === request.notesToPharmacist.trim();
    if (!hasNotes || Boolean(script.allowGenerics) !== request.allowGenerics) changesNotSentModal('script');
    return true;
  };
  return submitOnce({ subject, prepare, find: findScript, catchUp });
}

async function findScript(sent: ScriptUpload[]) {
  const current = await silently(async () => emptyWhenNotFound(await PharmacyScriptApi.getCurrentScripts(), {}));
  if (!current.ok) return undefined;
  const scripts = (current.result.currentScripts ?? []).filter(({ patient }) => patient.id === sent[0]?.patientID);
  const details = await Promise.all(scripts.map(({ id }) => silently(() => PharmacyScriptApi.getScriptById(id))));
  const found = details.find(({ result }) => result && sent.some((request) => holds(result, request)));
  return found?.result ?? (details.every(({ result }) => result?.patient) ? null : undefined);
}

const holds = ({ eScriptReference, attachments }: ScriptDetailsRecord, request: ScriptUpload) =>
  request.attachmentIDs
    ? attachments?.some(({ id }) => request.attachmentIDs.includes(id))
    : eScriptReference === request.eScriptReference;
