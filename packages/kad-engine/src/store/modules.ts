import type { Action, Computed } from 'easy-peasy';
import type { IStatus } from '../contract';

export interface ModulesModel {
  moduleStatuses: IStatus[];
  areAllModulesReady: Computed<ModulesModel, boolean>;
  setModuleStatuses: Action<ModulesModel, IStatus[]>;
  setModuleReady: Action<ModulesModel, string>;
}
