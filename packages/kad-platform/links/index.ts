import { Linking } from 'react-native';
import { isAllowedLink } from './schemes';

export const canOpenLink = async (url: string) => {
  if (!isAllowedLink(url)) return false;
  // Phones answer only for the kinds that app.config.ts names; a browser is on every phone.
  return /^https?:/i.test(url) || Linking.canOpenURL(url);
};

export async function openLink(url: string): Promise<void> {
  if (!isAllowedLink(url)) throw new Error('This kind of link is not opened');
  await Linking.openURL(url);
}

export const hasAppSettings: boolean = true;

/** The app's own page in the phone's settings. */
export const openAppSettings = () => Linking.openSettings();
