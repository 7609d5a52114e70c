import type { APICall, APIResponse } from './types';

/** Where the developer tools find what the server really answered. */
export const API_INSPECTOR_RESPONSE_METADATA = Symbol('response metadata');

export interface ResponseMetadata {
  data?: unknown;
  headers?: unknown;
  status?: number;
  /** As they were sent. */
  requestHeaders?: unknown;
}

type Send = (request: APICall) => Promise<APIResponse>;
type Recorder = (send: Send) => Send;

let recorder: Recorder | undefined;

/** The developer tools call this when they load; the customers' build never does. */
export function recordCallsWith(wrap: Recorder) {
  recorder = wrap;
}

export const sendRecorded = (send: Send, request: APICall) => (recorder ? recorder(send) : send)(request);

export function withMetadata(answer: APIResponse, metadata: ResponseMetadata = {}): APIResponse {
  return recorder ? Object.defineProperty(answer, API_INSPECTOR_RESPONSE_METADATA, { value: metadata }) : answer;
}
