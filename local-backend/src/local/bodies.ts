const text = { type: 'string' };
const mobile = text;
const atLeast = (minimum: number) => ({ type: 'integer', minimum });

const forCustomer = (properties: Record<string, object>, required: string[] = []) => ({
  required: ['mobile', ...required],
  properties: { mobile, ...properties },
});

const takes = (body: object) => ({ schema: { body: { type: 'object', ...body } } });

/** What each steering call takes; any other body is refused with the reason. */
export const bodies = {
  fault: takes({
    required: ['path'],
    properties: {
      method: text,
      path: text,
      status: { type: 'integer', minimum: 200, maximum: 599 },
      delayMs: atLeast(0),
      drop: { type: 'boolean' },
      times: atLeast(1),
    },
  }),
  flags: takes(forCustomer({ flags: { type: 'object' } }, ['flags'])),
  configuration: takes({ minProperties: 1, additionalProperties: { type: 'boolean' } }),
  remoteConfiguration: takes({ minProperties: 1, additionalProperties: text }),
  push: takes(forCustomer({ title: text, message: text })),
  tokens: takes(forCustomer({ expire: { enum: ['access', 'all'] } }, ['expire'])),
  socket: takes(forCustomer({ close: atLeast(1000) })),
};
