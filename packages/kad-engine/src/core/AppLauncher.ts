import type { ModuleManager } from './ModuleManager';

/** Collects what the packages contribute; keeps nothing. */
export class AppLauncher {
  constructor(private readonly moduleManager: ModuleManager) {}

  launch = () => ({
    storeConfigurations: this.moduleManager.getStoreConfigurations(),
    profileNavLinks: this.moduleManager.getProfileNavLinks(),
    customPopups: this.moduleManager.getCustomPopups(),
    appEffects: this.moduleManager.getAppEffects(),
    widgets: this.moduleManager.getScreenWidgets(),
    screens: this.moduleManager.getScreens(),
    tabs: this.moduleManager.getTabs(),
    status: this.moduleManager.getInitialStatus(),
  });

  getDeepLinks = () => this.moduleManager.getLinkDefinitions();
}
