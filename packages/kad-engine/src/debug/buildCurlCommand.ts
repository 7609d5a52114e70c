import type { ApiCallRecord } from './ApiCallRecord';
import { displayText } from './displayText';

/** Repeats the request as it was sent, with its tokens: for a developer's own terminal only. */
export function buildCurlCommand({ method, url, requestHeaders = {}, requestData }: ApiCallRecord) {
  const parts = [`curl --request ${quoted(method.toUpperCase())}`, `--url ${quoted(url)}`];
  for (const [name, value] of Object.entries(requestHeaders)) parts.push(`--header ${quoted(`${name}: ${value}`)}`);
  if (requestData !== undefined) parts.push(`--data-raw ${quoted(displayText(requestData))}`);
  return parts.join(' \\\n  ');
}

/** Single-quotes a text for a shell, escaping the single quotes inside it. */
const quoted = (text: string) => `'${text.replaceAll("'", `'"'"'`)}'`;
