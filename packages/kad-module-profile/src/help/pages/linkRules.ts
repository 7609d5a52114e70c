import { settings } from 'kad-platform/settings';

export function isCategoryTarget(target: string): boolean {
  return target.startsWith('faq//') || (!target.startsWith('http') && /\/\/.*-/.test(target));
}

export function kindOfLink(target: string, text: string): 'external' | 'category' | 'route' {
  const namesWebSite = [settings.brandHost, settings.deliveryHost].some((host) => text.startsWith(host));
  if (target.startsWith('http') || text.endsWith('.html') || namesWebSite) return 'external';
  return isCategoryTarget(target) ? 'category' : 'route';
}

/** "bike" of "(icon: bike) Delivery". */
export const iconNameOf = (text: string) =>
  text.includes('(icon:') ? text.slice(text.indexOf(':') + 2, text.indexOf(')')) : '';
