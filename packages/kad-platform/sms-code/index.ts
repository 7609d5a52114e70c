import { Platform } from 'react-native';

/**
 * Android shows the customer each SMS with a code and asks whether the app may read it. Calls the listener with its
 * text. Other phones offer the code on their keyboard and never call.
 */
export function listenForSms(listener: (text: string) => void): () => void {
  if (Platform.OS !== 'android') return () => {};
  const { startSmsHandling } =
    require('@eabdullazyanov/react-native-sms-user-consent') as typeof import('@eabdullazyanov/react-native-sms-user-consent');
  return startSmsHandling((event) => event?.sms && listener(event.sms));
}
