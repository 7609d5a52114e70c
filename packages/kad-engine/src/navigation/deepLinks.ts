import { settings } from 'kad-platform/settings';
import { engineCore } from '../core/EngineCore';

export interface LinkTarget {
  screen: string;
  params: Record<string, unknown>;
}

/** The route that the packages declare for a link: the first definition that matches wins. */
export function matchDeepLink(link: string): LinkTarget | undefined {
  // search() starts at the beginning each time, also with a pattern that remembers its place.
  const found = engineCore
    .getLinkDefinitions()
    .find(({ patterns }) => Array.isArray(patterns) && patterns.some((pattern) => link.search(pattern) >= 0));
  return found && { screen: `${found.moduleId}-${found.screenId}`, params: found.parseParams?.(link) ?? {} };
}

/** The attribution service's own entries; the rest are parameters of the screen. */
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

/** Opened only by the order that asks for a payment: it shows a page from outside. */
const NEVER_FROM_A_LINK = /-PaymentChallengeScreen$/;

/**
 * Anyone can write a link, so it opens only screens that the app knows, and hands them no address of a stranger's page:
 * some screens load theirs from a parameter.
 */
export function safeTarget(
  { screen, params }: LinkTarget,
  knownScreens: Record<string, string>,
): LinkTarget | undefined {
  if (!Object.hasOwn(knownScreens, screen) || NEVER_FROM_A_LINK.test(screen)) return undefined;
  return { screen, params: Object.fromEntries(Object.entries(params).filter(([, value]) => !isForeignAddress(value))) };
}

/** Also as a browser would still read it: with blanks inside, without slashes, or with the wrong ones. */
const ADDRESS = /^([a-z][a-z\d+.-]*:[\\/]{2}|[\\/]{2}|(https?|ftp|file|javascript|data|blob|about|intent):)/i;

function isForeignAddress(value: unknown) {
  const text = String(value).replace(/\s/g, '');
  return ADDRESS.test(text) && !(URL.canParse(text) && new URL(text).origin === new URL(settings.backend).origin);
}
