import { openLink } from '../links';
import type { WebViewProps } from './types';

export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

export const originOf = (url: string) => (URL.canParse(url) ? new URL(url).origin : undefined);

/** A payment page may pass through a bank's pages, and those must not be able to report "paid". */
export function maySendMessages(url: string, { source, isTrusted }: Pick<WebViewProps, 'source' | 'isTrusted'>) {
  return 'html' in source || (isWebAddress(url) && (originOf(url) === originOf(source.uri) || !!isTrusted?.(url)));
}

/** Whether the web view itself goes to the address. Phone and mail links open outside it. */
export function followLink(
  url: string,
  { source, onShouldStartLoad }: Pick<WebViewProps, 'source' | 'onShouldStartLoad'>,
) {
  if ('html' in source || onShouldStartLoad?.(url) === false) return false;
  if (isWebAddress(url)) return true;
  // openLink refuses every scheme that could start something else on the phone.
  openLink(url).catch(() => {});
  return false;
}
