/**
 * The one list of what is never logged, reported or shown in the call viewer. A name is compared in lower case and
 * without "_" and "-". The kind decides what analytics may keep of the value.
 */
const FIELDS = {
  secret: [
    /^(authorization|bearer|cookie|setcookie|otp|pin|pincode|errorstack|image)$/,
    /(token|apikey|password|secret|cvv|cvvnumber|securitycode|vouchercodes?|voucherpin|birthdate|dateofbirth|dob|base64)$/,
  ],
  identityNumber: [/(idnumber|passport|passportnumber|cardnumber|accountnumber|medicalaidnumber)$/],
  contact: [/(mobile|phone|cell)(numbers?)?$/, /email(address)?$/],
  customer: [/^(uid|userid|firstname|lastname|geopoint)$/],
};

export type SensitiveKind = keyof typeof FIELDS;

const KINDS = Object.keys(FIELDS) as SensitiveKind[];
const SA_ID_NUMBER = /^\s*(\d\s*){13}$/;

export function sensitiveKindOf(key: string, value?: unknown): SensitiveKind | undefined {
  const name = key.toLowerCase().replace(/[_-]/g, '');
  // The sign-in forms and their events hold the identity number under `id`; any other id is harmless.
  if (name === 'id') return typeof value === 'string' && SA_ID_NUMBER.test(value) ? 'identityNumber' : undefined;
  return KINDS.find((kind) => FIELDS[kind].some((pattern) => pattern.test(name)));
}
