/**
 * Path prefix under which routes.ts puts its sign-in, account, consent and preference routes.
 */
export const BRAND = '/gateway/dsl/brands/brindle/countries/ZA';
