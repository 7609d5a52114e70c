import type { Action, Actions, State, Thunk } from 'easy-peasy';
import type { APIResponse } from '../calls/types';
import type { ProfileNavLink, ProfileNavLinkSection, StoreUpdate } from '../contract';
import type { AppConfigModel, AppKeysModel } from './appConfig';
import type { AuthModel } from './auth';
import type { AppInfoModel, DeviceInfoModel } from './device';
import type { ModulesModel } from './modules';
import type { RestoredPart } from './persistence';
import type { RemoteConfigModel } from './remoteConfig';
import type { ServiceTicketModel } from './serviceTicket';
import type { TokensModel } from './tokens';
import type { UiModel } from './ui';
import type { UnansweredWritesModel } from './unansweredWrites';
import type { UniversalPopUpsModel } from './universalPopUps';

/** The engine's own entries. The packages' slices stand beside them and are reached through `packageStore`. */
export interface StoreModel {
  auth: AuthModel;
  tokens: TokensModel;
  universalPopUps: UniversalPopUpsModel;
  serviceTicket: ServiceTicketModel;
  unansweredWrites: UnansweredWritesModel;
  appConfig: AppConfigModel;
  appKeys: AppKeysModel;
  remoteConfig: RemoteConfigModel;
  allSuperAppScreens: Record<string, string>;
  appInfo: AppInfoModel;
  deviceInfo: DeviceInfoModel;
  ui: UiModel;
  links: {
    profileNavLinksNotInAnAccordion: ProfileNavLink[];
    profileAccordionItemsWithChildren: ProfileNavLinkSection[];
  };
  modules: ModulesModel;
  /** True once everything that outlives a launch has been read back. */
  isRehydrated: boolean;
  rehydrate: Action<StoreModel, RestoredPart[]>;
  addAllSuperAppScreens: Action<StoreModel, Record<string, string>>;
  setPackageData: Action<StoreModel, { moduleId: string; data: unknown }>;
  updateStoreSlice: Thunk<StoreModel, StoreUpdate, undefined, StoreModel, Promise<APIResponse>>;
  /** Changes nothing itself: slices that must be empty after a sign-out listen to it. */
  clearStore: Action<StoreModel>;
}

export type IStoreState = State<StoreModel>;
export type IStoreActions = Actions<StoreModel>;
