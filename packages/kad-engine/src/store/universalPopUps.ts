import { type Action, action } from 'easy-peasy';
import { getCurrentDate } from '../time/calendar';

/** A pop-up that the back end defines. Other fields reach the view that draws it. */
export interface UniversalPopUp {
  id: string;
  name: string;
  /** Names the package's own view for it; without one a plain dialog shows the texts below. */
  templateID?: string;
  active?: boolean;
  /** The last day on which it was shown, YYYY-MM-DD. */
  presentedDate?: string;
  /** How many more times it may be shown. */
  counter?: number;
  /** Milliseconds since the epoch. */
  expiringOn?: number;
  dismissable?: boolean;
  icon?: string;
  header?: string;
  message?: string;
  isForCallToAction?: boolean;
  callToAction?: string;
  closeButton?: string;
  primaryButtonColor?: string;
  primaryButtonTextColor?: string;
  deepLinkType?: string;
  merchandisingId?: string;
  superAppScreen?: string;
  deepLinkUrl?: string;
  moduleId?: string;
  screenId?: string;
  params?: Record<string, unknown>;
  [field: string]: unknown;
}

export interface UniversalPopUpsModel {
  popups: UniversalPopUp[];
  managePopUp: Action<UniversalPopUpsModel, UniversalPopUp[]>;
  updatePopUp: Action<UniversalPopUpsModel, UniversalPopUp>;
  clearOutdatePopUps: Action<UniversalPopUpsModel>;
  resetPopUps: Action<UniversalPopUpsModel>;
}

const isPendingMembershipOffer = ({ name, counter = 0 }: UniversalPopUp) => name === 'KSPlusPopUp' && counter > 0;

export const universalPopUps: UniversalPopUpsModel = {
  popups: [],
  managePopUp: action((state, popups) => {
    const isNew = ({ id, name }: UniversalPopUp) =>
      state.popups.every((known) => known.id !== id && known.name !== name);
    state.popups = [...popups.filter(isNew), ...state.popups];
  }),
  updatePopUp: action((state, popup) => {
    state.popups = [...state.popups.filter(({ id }) => id !== popup.id), popup];
  }),
  clearOutdatePopUps: action((state) => {
    const today = getCurrentDate();
    state.popups = state.popups.filter(({ presentedDate }) => presentedDate === today);
  }),
  resetPopUps: action((state) => {
    state.popups = state.popups.filter(isPendingMembershipOffer).slice(0, 1);
  }),
};
