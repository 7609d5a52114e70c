class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    exception: string,
  ) {
    super(exception);
  }
}

/** Ends a call with this status; the app reads the text as `exception`. */
export function refuse(status: number, exception: string): never {
  throw new Refusal(status, exception);
}
