/** A record that is kept as a service sent it. Whoever first reads one of its fields gives it a type. */
export type ServiceRecord = Record<string, unknown>;
