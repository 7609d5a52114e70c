import { settings } from '../settings';
import type { ResolvedLink } from './types';

/** What the service's template for invitations to a list adds to each of its links. */
const LIST_INVITATION = { moduleId: 'kad-module-rushko', screenId: 'MyShop' };

/** The link itself and its query values, as the service hands them over. */
export function resolveLink(link: string): ResolvedLink {
  const query = link.split('#')[0]?.split('?').slice(1).join('?');
  const template = link.startsWith(settings.listInviteLink) && LIST_INVITATION;
  return { deepLinkStatus: 'FOUND', data: { ...Object.fromEntries(new URLSearchParams(query)), ...template, link } };
}
