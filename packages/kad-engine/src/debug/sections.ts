import type { ApiCallRecord } from './ApiCallRecord';
import { displayText, shownText } from './displayText';

const SECTIONS = [
  { key: 'requestHeaders', label: 'Request Headers', tab: 'Req -H' },
  { key: 'requestData', label: 'Request Body', tab: 'Req Body' },
  { key: 'responseHeaders', label: 'Response Headers', tab: 'Res -H' },
  { key: 'responseData', label: 'Response Body', tab: 'Res Body' },
  { key: 'error', label: 'Error', tab: 'Error' },
] as const;
export type SectionKey = (typeof SECTIONS)[number]['key'];

export const presentSections = (record: ApiCallRecord) =>
  SECTIONS.filter(({ key }) => (key === 'error' ? Boolean(record.error) : record[key] !== undefined));

/** What a developer most likely opened the call for. */
export const firstSection = (record: ApiCallRecord): SectionKey =>
  record.error ? 'error' : (presentSections(record)[0]?.key ?? 'requestHeaders');

// Bodies can be large: each is turned into text once, and forgotten with its call.
const texts = new WeakMap<ApiCallRecord, Map<SectionKey, string>>();

export function sectionText(record: ApiCallRecord, key: SectionKey): string {
  const made = texts.get(record) ?? new Map<SectionKey, string>();
  texts.set(record, made);
  const text = made.get(key) ?? shownText(record[key]);
  made.set(key, text);
  return text;
}

/** The whole call as masked text, for the clipboard. */
export function wholeCallText(record: ApiCallRecord): string {
  const { method, url, status, timestamp, duration = 0 } = record;
  const head = [
    `${method} ${shownText(url)}`,
    `Status: ${displayText(status ?? 'N/A')}`,
    `Time: ${timestamp.toLocaleTimeString()} (${duration}ms)`,
  ];
  const sections = presentSections(record).flatMap(({ key, label }) => [
    '',
    `--- ${label} ---`,
    sectionText(record, key),
  ]);
  return [...head, ...sections].join('\n');
}
