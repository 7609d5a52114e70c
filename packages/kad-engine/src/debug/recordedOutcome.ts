import { API_INSPECTOR_RESPONSE_METADATA, type ResponseMetadata } from '../calls/inspector';
import type { ApiCallRecord, TextHeaders } from './ApiCallRecord';
import { displayText } from './displayText';

type Outcome = Pick<ApiCallRecord, 'status' | 'requestHeaders' | 'responseHeaders' | 'responseData' | 'error'>;
type Fields = Record<PropertyKey, unknown>;

const fieldsOf = (value: unknown) => (typeof value === 'object' && value !== null ? (value as Fields) : undefined);

/** Headers as texts; undefined when there are none. */
function sanitizeHeaders(headers: unknown): TextHeaders | undefined {
  const entries = Object.entries(fieldsOf(headers) ?? {}).filter(([, value]) => value != null);
  return entries.length > 0 ? Object.fromEntries(entries.map(([name, value]) => [name, String(value)])) : undefined;
}

/** What the server answered, and why the call counts as failed, if it does. */
export function outcomeOf(answer: unknown): Outcome {
  const metadata = fieldsOf(answer)?.[API_INSPECTOR_RESPONSE_METADATA] as ResponseMetadata | undefined;
  const { status, headers, data } = metadata ?? withoutMetadata(answer);
  const isRefused = typeof status === 'number' && status >= 400;
  const hasFailed = isRefused || tellsFailure(answer) || tellsFailure(data);
  const [first, second] = metadata ? [data, answer] : [answer, data];
  const reason = () => messageOf(first) ?? messageOf(second);
  const fallback = isRefused ? `HTTP ${status} Error` : 'Request failed';
  return {
    status,
    requestHeaders: sanitizeHeaders(metadata?.requestHeaders),
    responseHeaders: sanitizeHeaders(headers),
    responseData: data,
    error: hasFailed ? reason() || fallback : null,
  };
}

/** Guesses status and body for a response that did not come from the engine's call functions. */
function withoutMetadata(answer: unknown): ResponseMetadata {
  const fields = fieldsOf(answer);
  if (!fields) return { status: 200, data: answer };
  const body = ['data', 'result', 'payload', 'body'].find((name) => name in fields);
  const status = 'status' in fields ? (fields.status as number) : 'ok' in fields && !fields.ok ? 500 : 200;
  return { status, headers: fields.headers, data: body ? fields[body] : answer };
}

function tellsFailure(value: unknown) {
  const fields = fieldsOf(value);
  return fields !== undefined && (fields.ok === false || fields.error != null);
}

function messageOf(value: unknown): string | undefined {
  const { message, error, warning } = fieldsOf(value) ?? {};
  if (typeof message === 'string') return message;
  if (error == null) return typeof warning === 'string' ? warning : undefined;
  const inner = fieldsOf(error)?.message;
  return typeof inner === 'string' ? inner : displayText(error);
}

export function outcomeOfThrown(thrown: unknown): Outcome {
  const response = fieldsOf(fieldsOf(thrown)?.response);
  return {
    status: typeof response?.status === 'number' ? response.status : 500,
    responseHeaders: sanitizeHeaders(response?.headers),
    responseData: response?.data,
    error: thrownText(thrown) || '[unknown error]',
  };
}

function thrownText(thrown: unknown): string {
  if (typeof thrown === 'symbol') return thrown.description || String(thrown);
  if (typeof thrown === 'function') return thrown.name ? `[function ${thrown.name}]` : '[function]';
  const fields = fieldsOf(thrown);
  if (!fields || thrown instanceof Error) return thrown instanceof Error ? displayText(thrown) : String(thrown);
  const body = fieldsOf(fieldsOf(fields.response)?.data);
  const told = body?.message ?? body?.error ?? fields.message;
  return typeof told === 'string' && told.trim() ? told : displayText(thrown);
}
