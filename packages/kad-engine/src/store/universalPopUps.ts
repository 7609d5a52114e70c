import type { Action } from 'easy-peasy';

/** A pop-up that the back end defines; the pop-up manager knows the other fields. */
export interface UniversalPopUp {
  id: string;
  name: string;
  /** The last day on which it was shown, YYYY-MM-DD. */
  presentedDate?: string;
  /** How many more times it may be shown. */
  counter?: number;
  [field: string]: unknown;
}

export interface UniversalPopUpsModel {
  popups: UniversalPopUp[];
  managePopUp: Action<UniversalPopUpsModel, UniversalPopUp[]>;
  updatePopUp: Action<UniversalPopUpsModel, UniversalPopUp>;
  clearOutdatePopUps: Action<UniversalPopUpsModel>;
  resetPopUps: Action<UniversalPopUpsModel>;
}
