/** Decimal megabytes, as phones show them. */
export const BYTES_PER_MB = 1_000_000;

export const bytesToMB = (bytes: number) => bytes / BYTES_PER_MB;

/** A size exactly at the limit passes. */
export const exceedsSizeLimitMB = (bytes: number, limit: number) => bytesToMB(bytes) > limit;

/** For texts and records that customers or callers read. */
export const roundedMB = (bytes: number) => Number(bytesToMB(bytes).toFixed(2));
