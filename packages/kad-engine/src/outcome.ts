/** The result of an operation that never throws. Calls of services have one of their own: `APIResponse`. */
export type Outcome<Value, Failure = Error> = { ok: true; value: Value } | { ok: false; error: Failure };

export const ok = <Value>(value: Value) => ({ ok: true, value }) as const;
export const err = <Failure>(error: Failure) => ({ ok: false, error }) as const;
