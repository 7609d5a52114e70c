/** The prefix of the package's routes, registry ids and store entry. */
export const MODULE_ID = 'module-profile';
