type Attributes = Record<string, unknown>;

/** Filled by the logger's owner. */
export const logger = {
  debug: (_message: string, _attributes?: Attributes) => {},
};
