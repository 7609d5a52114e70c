import { type Action, type ActionOn, action, actionOn, type Computed, computed } from 'easy-peasy';
import type { IStatus } from '../contract';
import type { StoreModel } from './model';

export interface ModulesModel {
  moduleStatuses: IStatus[];
  areAllModulesReady: Computed<ModulesModel, boolean>;
  setModuleStatuses: Action<ModulesModel, IStatus[]>;
  setModuleReady: Action<ModulesModel, string>;
  /** What the packages have made ready was for the customer who leaves. */
  beginAnew: ActionOn<ModulesModel, StoreModel>;
}

export function modulesModel(moduleStatuses: IStatus[]): ModulesModel {
  return {
    moduleStatuses,
    areAllModulesReady: computed((state) => state.moduleStatuses.every(({ status }) => status === 'ready')),
    setModuleStatuses: action((state, statuses) => {
      state.moduleStatuses = statuses;
    }),
    setModuleReady: action((state, id) => {
      for (const module of state.moduleStatuses) if (module.id === id) module.status = 'ready';
    }),
    beginAnew: actionOn(
      (_actions, store) => store.clearStore,
      (state) => {
        state.moduleStatuses = moduleStatuses;
      },
    ),
  };
}
