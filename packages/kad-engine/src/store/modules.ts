import { type Action, action, type Computed, computed } from 'easy-peasy';
import type { IStatus } from '../contract';

export interface ModulesModel {
  moduleStatuses: IStatus[];
  areAllModulesReady: Computed<ModulesModel, boolean>;
  setModuleStatuses: Action<ModulesModel, IStatus[]>;
  setModuleReady: Action<ModulesModel, string>;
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
  };
}
