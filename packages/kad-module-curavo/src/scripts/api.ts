import type {
  CurrentScriptsReply,
  ScriptDetailsRecord,
  ScriptHistoryReply,
  ScriptStatusUpdate,
  ScriptUpload,
  TrackingScript,
} from 'kad-contracts/pharmacy';
import {
  noId,
  PHARMACY_BASE_URL,
  PHARMACY_SCRIPT_V1_BASE_URL,
  pharmacyRequest,
  type RequestOptions,
} from '../requests';

const SCRIPTS = `${PHARMACY_BASE_URL}/${PHARMACY_SCRIPT_V1_BASE_URL}`;

/** The same for every customer; the quotes are part of the value. */
const STORE_QUERY = 'storeIds=%225ece6935faafe599532665b2%22';

const scriptUrl = (id: string) => `${SCRIPTS}/${encodeURIComponent(id)}`;
const updateScriptUrl = () => `${SCRIPTS}/update`;
const scriptTrackingUrl = () => `${SCRIPTS}/tracking`;
const currentScriptsUrl = () => `${SCRIPTS}/current`;
const scriptTrackingDismissUrl = (id: string) => `${scriptUrl(id)}/tracking/dismiss`;
const scriptHistoryUrl = () => `${SCRIPTS}/history`;

export const PharmacyScriptApi = {
  uploadScript: (data: ScriptUpload) => pharmacyRequest('POST', `${SCRIPTS}/upload`, { data }),

  getTrackingScripts: (options?: RequestOptions) =>
    pharmacyRequest<TrackingScript[]>('GET', scriptTrackingUrl(), options),

  /** 404: there is no history. */
  getScriptHistory: (options?: RequestOptions) =>
    pharmacyRequest<ScriptHistoryReply>('GET', scriptHistoryUrl(), options),

  dismissTrackingScript: (id: string) => (id ? pharmacyRequest('PATCH', scriptTrackingDismissUrl(id)) : noId()),

  getScriptById: (id: string, options?: RequestOptions) =>
    id ? pharmacyRequest<ScriptDetailsRecord>('GET', `${scriptUrl(id)}?${STORE_QUERY}`, options) : noId(),

  updateScript: (data: ScriptStatusUpdate) => pharmacyRequest('POST', updateScriptUrl(), { data }),

  /** 404: nothing is current. */
  getCurrentScripts: (options?: RequestOptions) =>
    pharmacyRequest<CurrentScriptsReply>('GET', currentScriptsUrl(), options),
};
