import type { HttpRequest } from 'kad-platform/http';

export interface APICall extends Omit<HttpRequest, 'headers'> {
  /** Names the caller; never sent. */
  moduleId: string;
  /**
   * Pass tokens and keys without `await`, as in `Authorization: bearer(getCiamAccessToken())`: the call waits for them
   * itself, so that a sign-out cancels that wait too.
   */
  headers?: Record<string, string | number | undefined | Promise<string | undefined>>;
  /** Header source to header name; the engine supplies the value. */
  customHeaders?: Record<string, string>;
  /** For the sign-out's own calls, and for calls that belong to no customer. */
  outlivesSignOut?: boolean;
}

/** What changes something goes through `writeCall`, and a question by POST through `makeQueryCall`. */
export interface ReadCall extends Omit<APICall, 'data'> {
  method?: 'GET';
}

/** A list arrives as an object keyed by position: read it with `Object.values`. */
export type ResponseBody<Reply> = Reply extends readonly (infer Item)[] ? Record<number, Item> : Reply;

/** All that is kept of a failed request: no token may reach a log through it. */
export interface ApiFailure {
  message: string;
  /** "ERR_NETWORK", "ERR_CANCELED", or "ERR_NOT_SENT" when a token or key was missing. */
  code?: string;
  status?: number;
  config?: { method?: string };
  response?: {
    status: number;
    data: ApiErrorBody | undefined;
    /** The body when it is not JSON. */
    text?: string;
    headers: Record<string, string>;
  };
}

export interface ApiErrorBody {
  exception?: string;
  message?: string;
  error?: string | { errorCode?: string | number; errorMessage?: string };
  detail?: string;
  [field: string]: unknown;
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
