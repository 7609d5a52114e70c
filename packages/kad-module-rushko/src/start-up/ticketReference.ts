/** Stands for the number of a ticket that could not be raised. */
export const ERROR_GENERATING_TICKET = 'ERROR_GENERATING_TICKET';
