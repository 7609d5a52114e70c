/** What the headers need of the navigator's navigation object. */
export interface HeaderNavigation {
  getState?: () => { routes?: readonly unknown[] } | undefined;
  goBack: () => void;
}

/** How many screens are open in the stack; nothing when the navigator can't tell. */
export function countRoutes(navigation?: HeaderNavigation): number | undefined {
  try {
    return navigation?.getState?.()?.routes?.length;
  } catch {
    return undefined;
  }
}
