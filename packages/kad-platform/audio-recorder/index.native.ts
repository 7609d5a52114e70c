import {
  AudioModule,
  AudioQuality,
  IOSOutputFormat,
  type RecordingOptions,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';
import { type AudioRecorder, PROGRESS_INTERVAL_MS } from './types';

// The file is called ".native" because the library's browser types, which check every index.ts too, lack the recorder.

const VoiceRecorderSettings: RecordingOptions = {
  extension: '.m4a',
  sampleRate: 44_100,
  bitRate: 128_000,
  numberOfChannels: 1,
  isMeteringEnabled: true,
  android: { outputFormat: 'mpeg4', audioEncoder: 'aac', audioSource: 'mic' },
  ios: { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.LOW },
  web: {},
};

export const audioRecorder: AudioRecorder = {
  requestPermission: async () => (await requestRecordingPermissionsAsync()).granted,

  async start(onProgress) {
    await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
    const recorder = new AudioModule.AudioRecorder(VoiceRecorderSettings);
    // While recording is allowed, an iPhone plays its sounds through the earpiece.
    const release = () => {
      recorder.release();
      return setAudioModeAsync({ allowsRecording: false }).catch(() => {});
    };
    try {
      // Only this call picks the platform's own part out of the settings.
      await recorder.prepareToRecordAsync(VoiceRecorderSettings);
      recorder.record();
    } catch (error) {
      await release();
      throw error;
    }

    const timer = setInterval(() => {
      const { durationMillis, metering } = recorder.getStatus();
      onProgress({ positionMs: durationMillis, metering });
    }, PROGRESS_INTERVAL_MS);

    return {
      async stop() {
        clearInterval(timer);
        try {
          await recorder.stop();
          return recorder.uri ?? undefined;
        } finally {
          await release();
        }
      },
    };
  },
};
