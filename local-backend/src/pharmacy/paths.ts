/**
 * Path prefix shared by the document and profile routes.
 */
export const PHARMACY = '/pharmacy/api/v1/pharmacy';
