/**
 * What a framed page posts to its parent: a text for the app, a link that was pressed, the address it is at, or one that
 * did not answer.
 */
export type FrameMessage = string | { link?: unknown; address?: unknown; unanswered?: unknown } | null;

/** A document that we hold names its key: the pages that it goes on to have no origin either, and must not be heard. */
export interface KeyedMessage {
  key?: unknown;
  message?: FrameMessage;
}

const bridge = (key: string) => `
window.ReactNativeWebView = {
  postMessage: (message) =>
    parent.postMessage({ key: '${key}', message: message instanceof Object ? message : String(message) }, '*'),
};
addEventListener('click', (event) => {
  const link = event.target.closest('a[href]');
  if (!link || event.defaultPrevented) return;
  event.preventDefault();
  const href = link.getAttribute('href');
  if (href.startsWith('#')) document.getElementById(href.slice(1))?.scrollIntoView();
  else ReactNativeWebView.postMessage({ link: link.href });
});`;

/**
 * Gives a document what a phone's web view gives it: the message bridge, the injected script and its own base address.
 * They stand first, because a content security policy holds only for what follows it.
 */
export function withBridge(html: string, key: string, baseUrl?: string, injectedJavaScript = '') {
  const base = baseUrl ? `<base href="${baseUrl.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}">` : '';
  const script = `${bridge(key)}\naddEventListener('load', () => {\n${injectedJavaScript}\n});`;
  return `<!DOCTYPE html>${base}<script>${script.replace(/<\/script/gi, '<\\/script')}</script>${html}`;
}
