export interface HttpRequest {
  url: string;
  /** GET unless given. */
  method?: string;
  /** A header without a value is not sent. */
  headers?: Record<string, string | number | undefined>;
  /** A text goes as it is, everything else as JSON. */
  data?: unknown;
  /** Milliseconds; 30 000 unless given. */
  timeout?: number;
  /** "text" leaves the answer as it came, even when it is JSON. */
  responseType?: 'text' | 'json';
  signal?: AbortSignal;
  /** Called with what has arrived of the answer so far. */
  onDownloadProgress?: (progress: { text: string }) => void;
}

export interface HttpResponse {
  status: number;
  /** Under their names in lower case. */
  headers: Record<string, string>;
  data: unknown;
}

/** A failed request. It has a `response` when the server answered with an error status. */
export class HttpError extends Error {
  override readonly name = 'HttpError';

  constructor(
    message: string,
    readonly code?: 'ERR_NETWORK' | 'ERR_CANCELED' | 'ERR_TIMEOUT' | 'ERR_NOT_SENT',
    readonly response?: HttpResponse,
  ) {
    super(message);
  }
}

/** One request over the network. Gives the answer when its status is 200 to 299 and throws an `HttpError` otherwise. */
export function sendRequest(request: HttpRequest): Promise<HttpResponse> {
  const { url, method = 'GET', data, timeout = 30_000, signal, onDownloadProgress } = request;
  return new Promise((resolve, reject) => {
    const canceled = () => reject(new HttpError('canceled', 'ERR_CANCELED'));
    if (signal?.aborted) return canceled();

    // `fetch` shows nothing on phones before the whole answer is there.
    const xhr = new XMLHttpRequest();
    const abort = () => xhr.abort();
    const begin = Date.now();
    const timedOut = () => reject(new HttpError('timeout', 'ERR_TIMEOUT'));
    xhr.onabort = canceled;
    xhr.ontimeout = timedOut;
    xhr.onerror = () => {
      // Android reports its own time limit as a lost network. What fails much later was asleep with the app.
      const waited = Date.now() - begin;
      if (waited >= timeout && waited < timeout + 5000) timedOut();
      else reject(new HttpError('Network Error', 'ERR_NETWORK'));
    };
    xhr.onload = () => {
      const response = responseOf(xhr, request);
      if (isSuccess(xhr)) resolve(response);
      else reject(new HttpError(`Request failed with status code ${xhr.status}`, undefined, response));
    };
    xhr.onloadend = () => signal?.removeEventListener('abort', abort);
    if (onDownloadProgress) xhr.onprogress = () => onDownloadProgress({ text: xhr.responseText });

    xhr.open(method.toUpperCase(), url);
    xhr.timeout = timeout;
    for (const [name, value] of headersOf(request)) xhr.setRequestHeader(name, value);
    signal?.addEventListener('abort', abort);
    xhr.send(data == null || typeof data === 'string' ? data : JSON.stringify(data));
  });
}

/** Each name once, whatever its letter case: the browser would send both values joined. */
function headersOf({ headers = {}, data }: HttpRequest) {
  const all = {
    Accept: 'application/json, text/plain, */*',
    'Cache-Control': 'no-cache, no-store',
    'Content-Type': data == null ? undefined : 'application/json',
    ...headers,
  };
  const sent = new Map<string, [name: string, value: string]>();
  for (const [name, value] of Object.entries(all)) {
    // One character that no header can hold would make the browser refuse the whole request.
    if (value != null) sent.set(name.toLowerCase(), [name, String(value).replace(/[^\t\x20-\x7e\x80-\xff]/g, '')]);
  }
  return sent.values();
}

const isSuccess = ({ status }: XMLHttpRequest) => status >= 200 && status < 300;

function responseOf(xhr: XMLHttpRequest, { responseType }: HttpRequest): HttpResponse {
  const lines = (xhr.getAllResponseHeaders() ?? '').split('\r\n').filter(Boolean);
  const headers = Object.fromEntries(lines.map((line) => line.split(/: ?(.*)/s, 2)));
  // Error bodies are parsed as JSON even when text was asked for.
  const isText = responseType === 'text' && isSuccess(xhr);
  return { status: xhr.status, headers, data: isText ? xhr.responseText : readJson(xhr.responseText) };
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
