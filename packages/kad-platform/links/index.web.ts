import { opensInBrowser } from './schemes';

export const canOpenLink = async (url: string) => opensInBrowser(url);

export async function openLink(url: string): Promise<void> {
  if (!opensInBrowser(url)) throw new Error('This kind of link is not opened');
  const link = document.createElement('a');
  link.href = url;
  // The dialler and the mail program open beside the page.
  if (/^https?:/i.test(url)) link.target = '_blank';
  link.rel = 'noopener noreferrer';
  link.click();
}

export const hasAppSettings: boolean = false;

/** A browser has no such page. */
export async function openAppSettings() {}
