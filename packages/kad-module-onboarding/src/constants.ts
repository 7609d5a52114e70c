/** The prefix of routes, screen ids, store keys and calls. The engine's list of packages knows another id. */
export const MODULE_ID = 'module-onboarding';

export const ConsentStatus = {
  DO_NOTHING: 'DO_NOTHING',
  SET_BOTH_FALSE: 'SET_BOTH_FALSE',
  SET_BOTH_TRUE: 'SET_BOTH_TRUE',
} as const;
export type ConsentStatus = (typeof ConsentStatus)[keyof typeof ConsentStatus];

export const ConsentTitle = {
  PrivacyPolicy: 'Privacy Policy',
  TermsAndConditions: 'Terms & Conditions',
} as const;
export type ConsentTitle = (typeof ConsentTitle)[keyof typeof ConsentTitle];

export const AnalyticsEventTypes = {
  LOGIN_NUMBER: 'login_number',
  ONBOARDING_OTP_SUBMIT: 'onboarding_otp_submit',
  ONBOARDING_OTP_RESEND: 'onboarding_otp_resend',
  LOGIN_RESEND_OTP: 'login_resend_otp',
  LOGIN_OTP_SUBMIT: 'login_otp_submit',
  ONBOARDING_ACCEPT_TERMS_NEW_USER: 'onboarding_accept_terms_new_user',
  ONBOARDING_NUMBER: 'onboarding_number',
  COMPLETE_REGISTRATION: 'complete_registration',
  ONBOARDING_ID: 'onboarding_id',
  ONBOARDING_PASSPORT: 'onboarding_passport',
  SUCCESSFUL_LOGIN: 'successful_login',
  ONBOARDING_OTP_WHY: 'onboarding_otp_why',
} as const;
export type AnalyticsEventTypes = (typeof AnalyticsEventTypes)[keyof typeof AnalyticsEventTypes];

/** The kinds of identity document, by the label of their field. The back end knows them as "SAID" and "PASSPORT". */
export const EIdType = { SAID: 'SA ID Number', PASSPORT: 'Passport Number' } as const;
export type EIdType = (typeof EIdType)[keyof typeof EIdType];

/** What the switch to the other kind says. */
export const ID_TYPE_LABEL_MAP: Record<EIdType, string> = {
  [EIdType.PASSPORT]: 'Use my SA ID',
  [EIdType.SAID]: 'Use my passport',
};
