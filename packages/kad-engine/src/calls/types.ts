export interface APICall {
  url: string;
  method?: string;
  /** Names the caller; never sent. */
  moduleId: string;
  headers?: Record<string, string | number | undefined>;
  /** Header source to header name; the engine supplies the value. */
  customHeaders?: Record<string, string>;
  data?: unknown;
  /** Milliseconds; 30 000 unless given. */
  timeout?: number;
  responseType?: 'text' | 'json';
  signal?: AbortSignal;
  /** Called with what has arrived of a text answer so far. */
  onDownloadProgress?: (progress: { text: string }) => void;
}

/** All that is kept of a failed request: no token may reach a log through it. */
export interface ApiFailure {
  message: string;
  code?: string;
  status?: number;
  config?: { method?: string };
  response?: { status: number; data: ApiErrorBody | undefined; headers: Record<string, string> };
}

export interface ApiErrorBody {
  exception?: string;
  message?: string;
  error?: string;
  detail?: string;
}

export interface ApiSuccess<Result> {
  ok: true;
  result: Result;
  error: null;
  warning: null;
}

/** A time-out has `error` null and only a `warning`: ask `ok`, never `error` alone. */
export interface ApiFailed {
  ok: false;
  result: null;
  error: ApiFailure | null;
  warning?: string;
}

export type APIResponse<Result = unknown> = ApiSuccess<Result> | ApiFailed;
