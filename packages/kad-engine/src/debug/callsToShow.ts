import type { ApiCallRecord } from './ApiCallRecord';
import { shownText } from './displayText';
import { presentSections, sectionText } from './sections';

interface Filter {
  onlyFailed: boolean;
  query: string;
}

export function callsToShow(calls: readonly ApiCallRecord[], { onlyFailed, query }: Filter) {
  const wanted = query.trim().toLowerCase();
  return calls.filter(
    (record) => (!onlyFailed || hasFailed(record)) && (!wanted || searchTextOf(record).includes(wanted)),
  );
}

const hasFailed = ({ error, status = 0 }: ApiCallRecord) =>
  Boolean(error && error !== 'null') || (status >= 400 && status < 600);

const searchTexts = new WeakMap<ApiCallRecord, string>();

function searchTextOf(record: ApiCallRecord) {
  const { url, method, status, screenName, moduleId } = record;
  const text =
    searchTexts.get(record) ??
    [shownText(url), method, status, screenName, moduleId]
      .concat(presentSections(record).map(({ key }) => sectionText(record, key)))
      .join('\n')
      .toLowerCase();
  searchTexts.set(record, text);
  return text;
}
