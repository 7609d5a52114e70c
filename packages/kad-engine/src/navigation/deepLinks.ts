import { engineCore } from '../core/EngineCore';

export interface LinkTarget {
  screen: string;
  params: Record<string, unknown>;
}

/** The route that the packages declare for a link: the first definition that matches wins. */
export function matchDeepLink(link: string): LinkTarget | undefined {
  // Unlike test(), search() ignores the lastIndex of a global pattern.
  const found = engineCore
    .getLinkDefinitions()
    .find(({ patterns }) => Array.isArray(patterns) && patterns.some((pattern) => link.search(pattern) >= 0));
  return found && { screen: `${found.moduleId}-${found.screenId}`, params: found.parseParams?.(link) ?? {} };
}

/** Keys of the attribution service and of the route's name; the rest are parameters of the screen. */
const OWN_KEYS = new Set([
  'af_xp',
  'screenId',
  'deep_link_sub1',
  'link',
  'deep_link_value',
  'media_source',
  'moduleId',
]);

/** Where a resolved link leads: it names the screen itself, or a package knows it. */
export function targetOf(data: Record<string, string>): LinkTarget | undefined {
  if (!data.moduleId || !data.screenId) return matchDeepLink(data.link ?? '');
  const params = Object.fromEntries(Object.entries(data).filter(([key]) => !OWN_KEYS.has(key)));
  const { pagesScreenId, ...others } = params;
  return {
    screen: `${data.moduleId}-${data.screenId}`,
    params: pagesScreenId === undefined ? others : { ...others, screenId: pagesScreenId },
  };
}
