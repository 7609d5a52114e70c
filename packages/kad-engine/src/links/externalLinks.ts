import { addBreadcrumb, getErrorMessage } from 'kad-platform/crash-reporting';
import { canOpenLink, openLink } from 'kad-platform/links';

export type LinkOutcome = { success: true } | { success: false; reason: string };

export const isExternalLink = (href?: string | null) => /^\s*https?:\/\//i.test(href ?? '');

/** Opens a web page in the phone's browser. */
export async function openExternalUrl(href?: string | null): Promise<LinkOutcome> {
  const fail = (event: string, reason: string, details = {}): LinkOutcome => {
    addBreadcrumb(`openExternalUrl: ${event}`, 'links', { href: href ?? '', ...details });
    return { success: false, reason };
  };
  const url = href?.trim() ?? '';
  if (!isExternalLink(url)) return fail('invalid external URL', 'Invalid external URL');
  try {
    if (!(await canOpenLink(url))) return fail('URL not supported', 'URL not supported');
    await openLink(url);
    return { success: true };
  } catch (error) {
    return fail('failed', 'Failed to open URL', { error: getErrorMessage(error, 'Unknown error') });
  }
}

/** For an address from server content: one that the phone cannot or may not open is skipped without a word. */
export async function openLinkIfAllowed(url?: string | null) {
  try {
    if (url && (await canOpenLink(url))) await openLink(url);
  } catch (error) {
    addBreadcrumb('openLinkIfAllowed: failed', 'links', { error: getErrorMessage(error, 'Unknown error') });
  }
}
