/*
 * Holds the fixed values that the package shares: ids, upload limits, sizes, texts and sets of
 * string codes. The code sets are plain objects marked as const, so their values keep literal
 * types. Where a type of the same name follows, one import serves both as the table and as the
 * type of its values.
 */
import { ProfileFeatureFlags } from 'kad-engine/constants';

/** The prefix of the package's routes, registry ids and store entry. */
export const MODULE_ID = 'module-curavo';
/**
 * Passed to packageStore in delivery.ts, so it must equal the id under which the delivery package
 * keeps its slices.
 */
export const RUSHKO_MODULE_ID = 'kad-module-rushko';
/**
 * Sent as the channel header with each authenticated document or picture source.
 */
export const CHANNEL = 'super-app';

export const FeatureFlagKey = { Curavo: ProfileFeatureFlags.EnableCuravo } as const;

export const PROFILE_PICTURE_CONTEXT = 'profile-picture';
export const MEDICAL_AID_CONTEXT = 'profile-medical-aid';
/**
 * Besides marking an upload's context, this value makes the upload error modal speak of a script.
 */
export const NEW_SCRIPT_CONTEXT = 'patient-new-script';

/**
 * The media picker uses it both as the limit and in its message, so the two cannot drift apart.
 */
export const MAX_FILE_SIZE_MB = 5;
export const MAX_MEDICAL_AID_DOCUMENTS = 2;
export const MAX_NEW_SCRIPT_DOCUMENTS = 1;
export const MAX_SCRIPT_TRACKING_BARS = 2;
export const INACTIVE_APP_THRESHOLD_HOURS = 12;

export const PROFILE_AVATAR_SIZE = { conatinerSize: 40, fontSize: 15 };
export const EDITABLE_AVATAR_SIZE = { conatinerSize: 56, fontSize: 21 };
export const PRODUCT_CARD_WIDTH = 156;
export const PRODUCT_CARD_HEIGHT = 156;

export const PendingStripMessage = {
  profile: 'Profile submitted to pharmacist',
  medicalAid: 'Medical aid change submitted to pharmacist',
} as const;

/**
 * The union of a table's values; for Relationship it gives 'self' | 'other'.
 */
type ValueOf<Table> = Table[keyof Table];

export const ProfileStateType = { EXISTS: 'exists', NONE: 'none' } as const;

export const QuickLinkVariant = { Horizontal: 'horizontal', Vertical: 'vertical' } as const;

export const CreateProfileType = {
  SelfAutolink: 'self-autolink',
  SelfManual: 'self-manual',
  SomeoneElse: 'someone-else',
} as const;
export type CreateProfileType = ValueOf<typeof CreateProfileType>;

export const CreateProfileNextRequiredAction = {
  CompletePatientDetails: 'CompletePatientDetails',
  CompleteAllergies: 'CompleteAllergies',
  CompleteMedicalConditions: 'CompleteMedicalConditions',
  SubmitFormSelf: 'SubmitFormSelf',
  SubmitFormSomeoneElse: 'SubmitFormSomeoneElse',
} as const;
export type CreateProfileNextRequiredAction = ValueOf<typeof CreateProfileNextRequiredAction>;

export const AddNewScriptAction = {
  SelectPatient: 'SelectPatient',
  ConfirmConsent: 'ConfirmConsent',
  AddScript: 'AddScript',
  AddCurrentMedicationAndNotes: 'AddCurrentMedicationAndNotes',
  SubmitScript: 'SubmitScript',
} as const;
export type AddNewScriptAction = ValueOf<typeof AddNewScriptAction>;

export const MerchandisedScreenBanner = { Rushko: 'rushko', Curavo: 'curavo' } as const;

export const WebSocketEventCode = {
  ScriptStateChanged: 'PHARMACY.SCRIPT.STATE',
  OrderStateChanged: 'PHARMACY.ORDER.STATE',
} as const;

export const IdentityType = { SAId: 'southafricanid', Passport: 'passport', Unknown: '' } as const;
export type IdentityType = ValueOf<typeof IdentityType>;

/**
 * Self decides where an avatar comes from: the customer service instead of the patient's own
 * picture address.
 */
export const Relationship = { Self: 'self', Other: 'other' } as const;
export type Relationship = ValueOf<typeof Relationship>;
