/** In the order in which they are shown and sent. */
export const ContactPreferenceCodes = {
  MobileApp: 'MOBILEAPP',
  Email: 'EMAIL',
  SMS: 'SMS',
  WhatsApp: 'WHATSAPP',
} as const;
export type ContactPreferenceCode = (typeof ContactPreferenceCodes)[keyof typeof ContactPreferenceCodes];

export const PROGRAMMES = ['kudoSavings', 'rushko'] as const;
export type Programme = (typeof PROGRAMMES)[number];

/** The templates of the consents. */
export const MARKETING_CONSENT: Record<Programme, string> = {
  kudoSavings: 'brindle-za-marketing-consent',
  rushko: 'rushko-za-marketing-consent',
};
