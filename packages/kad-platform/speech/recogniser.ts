import type { ExpoSpeechRecognitionModuleType } from 'expo-speech-recognition/build/ExpoSpeechRecognitionModule.types';
import type { Recogniser } from './types';

/** Undefined on a phone without a recognition service. */
export async function loadRecogniser(): Promise<Recogniser | undefined> {
  const { ExpoSpeechRecognitionModule } = await import('expo-speech-recognition');
  // The library's browser types, which check this file too, declare the instance as its class.
  const phone = ExpoSpeechRecognitionModule as unknown as ExpoSpeechRecognitionModuleType;
  if (!phone.isRecognitionAvailable()) return undefined;
  return {
    requestPermission: async () => (await phone.requestPermissionsAsync()).granted,
    start(lang, events) {
      phone.start({ lang, interimResults: true, continuous: false });
      const subscriptions = [
        phone.addListener('start', events.start),
        phone.addListener('result', ({ results, isFinal }) => events.result(results[0]?.transcript ?? '', isFinal)),
        phone.addListener('error', ({ error }) => events.error(error)),
        phone.addListener('end', events.end),
      ];
      return {
        abort: () => phone.abort(),
        removeListeners: () => {
          for (const subscription of subscriptions) subscription.remove();
        },
      };
    },
  };
}
