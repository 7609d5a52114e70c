import type { IModuleContract } from 'kad-engine';

const MODULE_ID = 'module-smart-cart';

export class SmartCartModule implements IModuleContract {
  prefix = () => MODULE_ID;

  globalStoreConfiguration = () => ({
    moduleId: MODULE_ID,
    permissions: { modulesWithWriteAccess: [MODULE_ID] },
    data: {},
  });
}
