import type {
  ProfileNavLink,
  ProfileNavLinkSection,
  ProfileNavLinksAndSections,
  ScreenConfiguration,
  TabConfiguration,
  WidgetConfiguration,
} from '../contract';

/** Fills the given sections; a link that names no known section is dropped. */
export function mapProfileLinksToAccordionItems(
  sections: ProfileNavLinkSection[],
  links: ProfileNavLink[],
): ProfileNavLinksAndSections {
  for (const section of sections) section.children.push(...links.filter((link) => link.accordionId === section.id));
  return { accordionItems: sections, accordionItemChildren: links.filter((link) => !link.accordionId) };
}

/** Puts on each screen the first widget that is aimed at it. */
export function getScreensWidgets(screens: ScreenConfiguration[], widgets: WidgetConfiguration[]) {
  for (const screen of screens) {
    const widget = widgets.find(({ screenID }) => screenID === screen.id);
    if (widget) screen.widget = widget;
  }
  return screens;
}

/** Fills the given tabs and orders them; the screens of no tab belong to the root stack. */
export function mapScreensToTabs(tabs: TabConfiguration[], screens: ScreenConfiguration[]) {
  const tabbed = screens.filter(({ bottomTabId }) => bottomTabId);
  for (const tab of tabs) {
    tab.screens.push(...tabbed.filter(({ bottomTabId }) => bottomTabId === tab.id));
    tab.screens = initialRoutesFirst(tab.screens);
  }
  return {
    screens: screens.filter(({ bottomTabId }) => !bottomTabId),
    tabs: tabbed.length ? [...tabs].sort((a, b) => a.position - b.position) : [],
  };
}

export function initialRoutesFirst(screens: ScreenConfiguration[]) {
  return [
    ...screens.filter(({ isInitialRoute }) => isInitialRoute),
    ...screens.filter((screen) => !screen.isInitialRoute),
  ];
}

export function getListOfAllScreenNames(screens: ScreenConfiguration[]): Record<string, string> {
  return Object.fromEntries(screens.map(({ name }) => [name, name]));
}
