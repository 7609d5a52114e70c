/** An upload names no media type: it follows from how the file begins. */
const SIGNATURES: [type: string, start: RegExp][] = [
  ['application/pdf', /^%PDF-/],
  ['image/jpeg', /^ÿØÿ/],
  ['image/png', /^\x89PNG/],
  ['image/gif', /^GIF8/],
  ['image/webp', /^RIFF.{4}WEBP/s],
  ['image/heic', /^.{4}ftyp(hei[cx]|mif1)/s],
];

export const typeOf = (bytes: Buffer) =>
  SIGNATURES.find(([, start]) => start.test(bytes.toString('latin1', 0, 12)))?.[0];
