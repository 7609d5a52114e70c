import { action, createStore, type Store, thunk } from 'easy-peasy';
import { setStateSnapshot, withSpan } from 'kad-platform/crash-reporting';
import type { GlobalStoreConfiguration } from '../contract';
import type { EngineAggregate } from '../core/initialiseEngine';
import { followOtherTabs } from '../customer/followOtherTabs';
import { sanitizeStateForSentry } from '../diagnostics/sanitizeStateForSentry';
import { appConfig, appKeys } from './appConfig';
import { auth } from './auth';
import { appInfo, deviceInfo } from './device';
import { setStore } from './holder';
import type { StoreModel } from './model';
import { modulesModel } from './modules';
import { keepParts, type PersistedPart, readParts, restoreParts } from './persistence';
import { remoteConfig } from './remoteConfig';
import { serviceTicket } from './serviceTicket';
import { SecureStorage, Storage } from './storages';
import { checkPermissionsAndUpdateStoreSlice } from './storeUpdates';
import { tokens } from './tokens';
import { ui } from './ui';
import { unansweredWrites } from './unansweredWrites';
import { universalPopUps } from './universalPopUps';

type StoreParts = Pick<EngineAggregate, 'storeConfig' | 'listOfAllScreenNames' | 'linksAndSections' | 'status'>;

const engineParts: PersistedPart[] = [
  { path: ['auth'], fields: ['isAuthenticated', 'uid', 'isRegisteredForPush'], storage: SecureStorage },
  { path: ['tokens'], fields: ['accessToken', 'refreshToken', 'expiresIn'], storage: SecureStorage },
  { path: ['appKeys'], fields: ['keys'], storage: SecureStorage },
  // A subject may be a mobile number.
  { path: ['unansweredWrites'], fields: ['sentAt', 'known', 'met'], storage: SecureStorage },
  { path: ['universalPopUps'], fields: ['popups'], storage: Storage },
  { path: ['serviceTicket'], fields: ['ticket', 'creationDate'], storage: Storage },
  { path: ['appConfig'], fields: ['data'], storage: Storage },
];

/** The one store of the app: an entry for each package, then the engine's own. */
export function initializeStore(engine: StoreParts): Store<StoreModel> {
  const store = createStore<StoreModel>(
    { ...packageEntries(engine.storeConfig), ...engineEntries(engine) },
    { devTools: false },
  );
  setStore(store);
  setStateSnapshot(() => sanitizeStateForSentry(store.getState()));
  restore(store, [...engineParts, ...engine.storeConfig.flatMap(persistedSlices)]);
  return store;
}

function engineEntries(engine: StoreParts): StoreModel {
  return {
    auth,
    tokens,
    universalPopUps,
    serviceTicket,
    unansweredWrites,
    appConfig,
    appKeys,
    remoteConfig,
    allSuperAppScreens: engine.listOfAllScreenNames,
    appInfo,
    deviceInfo,
    ui,
    links: {
      profileNavLinksNotInAnAccordion: engine.linksAndSections.accordionItemChildren,
      profileAccordionItemsWithChildren: engine.linksAndSections.accordionItems,
    },
    modules: modulesModel(engine.status),
    isRehydrated: false,
    rehydrate: action((state, parts) => {
      restoreParts(state, parts);
      state.isRehydrated = true;
    }),
    addAllSuperAppScreens: action((state, names) => {
      state.allSuperAppScreens = names;
    }),
    setPackageData: action((state, { moduleId, data }) => {
      Object.assign(entriesOf(state)[moduleId] ?? {}, { data });
    }),
    updateStoreSlice: thunk(async (actions, { sliceToUpdate, moduleId, data }, { getState }) => {
      const entry = entriesOf(getState())[sliceToUpdate];
      const copy = entry && { [sliceToUpdate]: { ...entry } };
      const answer = checkPermissionsAndUpdateStoreSlice(sliceToUpdate, moduleId, data, copy ?? {});
      if (answer.ok) actions.setPackageData({ moduleId: sliceToUpdate, data });
      return answer;
    }),
    clearStore: action(() => {}),
  };
}

const entriesOf = (state: object) => state as Record<string, object | undefined>;

function packageEntries(configurations: GlobalStoreConfiguration[]) {
  return Object.fromEntries(configurations.map((entry) => [entry.moduleId, entry]));
}

function persistedSlices({ moduleId, data }: GlobalStoreConfiguration): PersistedPart[] {
  return Object.entries(data).flatMap(([name, slice]) =>
    slice?.isPersisted === true
      ? { path: [moduleId, 'data', name, 'data'], storage: slice.isPII ? SecureStorage : Storage }
      : [],
  );
}

async function restore(store: Store<StoreModel>, parts: PersistedPart[]) {
  store.getActions().rehydrate(await withSpan('useStoreRehydrated', () => readParts(parts)));
  // Before the ticket is dropped, so that it goes from the phone too.
  keepParts(store, parts);
  const { ticket, isServiceTicketValid } = store.getState().serviceTicket;
  if (ticket && !isServiceTicketValid) store.getActions().serviceTicket.clearServiceTicketReference();
  followOtherTabs();
}
