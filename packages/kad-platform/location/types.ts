export interface Position {
  latitude: number;
  longitude: number;
}

export interface PositionOptions {
  /** Milliseconds. */
  timeout: number;
  /** How old a known position may be, in milliseconds. */
  maximumAge: number;
}

export const PositionErrorCode = { PermissionDenied: 1, Unavailable: 2, Timeout: 3 } as const;

/** What `getPosition` rejects with. */
export interface PositionError {
  code: number;
  message: string;
}
