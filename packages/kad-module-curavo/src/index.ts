import type { IModuleContract } from 'kad-engine';

const MODULE_ID = 'module-curavo';

export class CuravoModule implements IModuleContract {
  prefix = () => MODULE_ID;

  globalStoreConfiguration = () => ({
    moduleId: MODULE_ID,
    permissions: { modulesWithWriteAccess: [MODULE_ID] },
    data: {},
  });
}
