/** The socket's address holds the customer's token. */
export const maskToken = (url: string) => url.replace(/token=[^&]*/, 'token=***');
