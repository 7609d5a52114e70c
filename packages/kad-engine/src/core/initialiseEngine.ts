import { accordionItems } from './accordionItems';
import { engineCore } from './EngineCore';
import {
  getListOfAllScreenNames,
  getScreensWidgets,
  mapProfileLinksToAccordionItems,
  mapScreensToTabs,
} from './screenAssembly';

/** What the root renders: screens in their tabs, widgets on their screens, profile links in their sections. Needs a started engine. */
export function initialiseEngine() {
  const { appLauncher } = engineCore.getInitializedDependencies();
  if (!appLauncher) throw new Error('The engine has not started');

  const launched = appLauncher.launch();
  const screens = getScreensWidgets(launched.screens, launched.widgets);
  return {
    storeConfig: launched.storeConfigurations,
    linksAndSections: mapProfileLinksToAccordionItems(
      accordionItems.map((section) => ({ ...section, children: [] })),
      launched.profileNavLinks,
    ),
    ...mapScreensToTabs(launched.tabs, screens),
    listOfAllScreenNames: getListOfAllScreenNames(screens),
    customPopups: launched.customPopups,
    appEffects: launched.appEffects,
    status: launched.status,
  };
}

export type EngineAggregate = ReturnType<typeof initialiseEngine>;
