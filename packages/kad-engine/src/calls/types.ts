import type { HttpRequest } from 'kad-platform/http';

export interface APICall extends HttpRequest {
  /** Names the caller; never sent. */
  moduleId: string;
  /** Header source to header name; the engine supplies the value. */
  customHeaders?: Record<string, string>;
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
