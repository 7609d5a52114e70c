/** The seeded customers by their numbers; any other valid number is unknown. */
export const NALEDI = '+27820000001';
export const PIETER = '+27820000002';
export const WITHOUT_TERMS_AND_CARD = '+27820000003';
export const MOVED_OVER = '+27820000004';
export const WITHOUT_ADDRESS = '+27820000005';
export const MISLINKED = '+27820000006';
export const REGULAR = '+27820000007';
export const WITH_EMPTY_ACCOUNT = '+27820000008';
