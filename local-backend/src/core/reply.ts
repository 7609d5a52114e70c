import type { Readable } from 'node:stream';

/** An answer other than JSON with status 200: a picture, a page, a stream, a redirect, no content. */
export class HttpReply {
  constructor(
    readonly status: number,
    readonly body?: string | Buffer | Readable | object,
    readonly headers: Record<string, string> = {},
  ) {}
}

export const content = (type: string, body: string | Buffer | Readable, headers?: Record<string, string>) =>
  new HttpReply(200, body, { 'content-type': type, ...headers });

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: object,
  ) {
    super(JSON.stringify(body));
  }
}

/** A refusal to be returned, for the rare call whose changes stand although it fails: a wrong PIN costs a try. */
export const refusal = (status: number, reason: string | object) =>
  new Refusal(status, typeof reason === 'string' ? { exception: reason } : reason);

/** Ends the call and undoes its changes. A text goes out as `{exception}`, an object as it is. */
export function refuse(status: number, reason: string | object): never {
  throw refusal(status, reason);
}
