import type {
  CurrentScriptsReply,
  ScriptDetailsRecord,
  ScriptHistoryReply,
  ScriptStatusUpdate,
  ScriptUpload,
  TrackingScript,
} from 'kad-contracts/pharmacy';
import { defineWrite, handleApiError, handleApiSuccess, lookIn } from 'kad-engine';
import { emptyWhenNotFound } from '../handleApiCall';
import {
  noId,
  PHARMACY_BASE_URL,
  PHARMACY_SCRIPT_V1_BASE_URL,
  pharmacyRequest,
  pharmacyWrite,
  type RequestOptions,
} from '../requests';

const SCRIPTS = `${PHARMACY_BASE_URL}/${PHARMACY_SCRIPT_V1_BASE_URL}`;

/** The same for every customer; the quotes are part of the value. */
const STORE_QUERY = 'storeIds=%225ece6935faafe599532665b2%22';

const scriptUrl = (id: string) => `${SCRIPTS}/${encodeURIComponent(id)}`;

const reads = {
  getTrackingScripts: (options?: RequestOptions) => pharmacyRequest<TrackingScript[]>(`${SCRIPTS}/tracking`, options),

  /** 404: there is no history. */
  getScriptHistory: (options?: RequestOptions) => pharmacyRequest<ScriptHistoryReply>(`${SCRIPTS}/history`, options),

  getScriptById: async (id: string, options?: RequestOptions) =>
    id ? pharmacyRequest<ScriptDetailsRecord>(`${scriptUrl(id)}?${STORE_QUERY}`, options) : noId(),

  /** 404: nothing is current. */
  getCurrentScripts: (options?: RequestOptions) => pharmacyRequest<CurrentScriptsReply>(`${SCRIPTS}/current`, options),
};

export const PharmacyScriptApi = {
  ...reads,

  /** Every upload makes another script, and none can be changed: a corrected photo is still the same patient's script. */
  uploadScript: defineWrite({
    subject: ({ patientID }: ScriptUpload) => patientID,
    send: (script) => pharmacyWrite('POST', `${SCRIPTS}/upload`, script),
    rememberedAs: 'uploadScript',
    find: findScript,
  }),

  dismissTrackingScript: defineWrite({
    subject: (id: string) => id,
    send: (id) => (id ? pharmacyWrite('PATCH', `${scriptUrl(id)}/tracking/dismiss`) : noId()),
    look: (id) =>
      lookIn(reads.getTrackingScripts(), (scripts) => Object.values(scripts).every((script) => script.id !== id)),
  }),

  /** Cancels a script, or moves a finished one to the history: it is in the history either way. */
  updateScript: defineWrite({
    subject: ({ id }: ScriptStatusUpdate) => id,
    send: (update) => pharmacyWrite('POST', `${SCRIPTS}/update`, update),
    look: async ({ id }) =>
      lookIn(historyOrNone(), ({ scriptHistory }) => scriptHistory?.some((script) => script.id === id)),
  }),
};

const historyOrNone = async () => emptyWhenNotFound(await reads.getScriptHistory(), {});

async function findScript(sent: ScriptUpload) {
  const current = emptyWhenNotFound(await reads.getCurrentScripts(), {});
  if (!current.ok) return current;
  const scripts = (current.result.currentScripts ?? []).filter(({ patient }) => patient.id === sent.patientID);
  const details = await Promise.all(scripts.map(({ id }) => reads.getScriptById(id)));
  const found = details.find(({ result }) => result && isMadeOf(sent, result));
  if (found) return found;
  // An answer without a body arrives as an empty object, and says nothing of the script.
  return details.every(({ result }) => result?.patient) ? handleApiSuccess(null) : handleApiError(null);
}

const isMadeOf = (sent: ScriptUpload, { eScriptReference, attachments }: ScriptDetailsRecord) =>
  sent.attachmentIDs
    ? attachments?.some(({ id }) => sent.attachmentIDs.includes(id))
    : eScriptReference === sent.eScriptReference;
