import type { IncomingHttpHeaders } from 'node:http';

/** This server as the caller reaches it: a phone and a browser know the machine by different names. */
export const originOf = ({ host }: IncomingHttpHeaders) => `http://${host}`;
