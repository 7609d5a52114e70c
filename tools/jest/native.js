jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Lists measure themselves; without a screen they would draw nothing.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const phone = { x: 0, y: 0, width: 390, height: 844 };
  const row = { x: 0, y: 0, width: 130, height: 100 };
  return {
    measureParentSize: () => phone,
    measureFirstChildLayout: () => phone,
    measureItemLayout: () => row,
    roundOffPixel: (value) => value,
    areDimensionsNotEqual: (a, b) => Math.abs(a - b) > 1,
    areDimensionsEqual: (a, b) => Math.abs(a - b) <= 1,
  };
});

// These libraries ask for their native half as soon as they are imported.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('expo-contacts/legacy', () => ({}));
jest.mock('react-native-pdf', () => 'Pdf');
jest.mock('expo-speech-recognition', () => ({ ExpoSpeechRecognitionModule: { isRecognitionAvailable: () => false } }));
jest.mock('expo-screen-orientation', () => ({ lockAsync: async () => {}, OrientationLock: {} }));
jest.mock('expo-intent-launcher', () => ({ getApplicationIconAsync: async () => 'data:image/png;base64,' }));

jest.mock('expo-network', () => ({
  NetworkStateType: { UNKNOWN: 'UNKNOWN' },
  getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
  getIpAddressAsync: async () => '',
  addNetworkStateListener: () => ({ remove() {} }),
}));

jest.mock('expo-haptics', () => ({
  ImpactFeedbackStyle: {},
  NotificationFeedbackType: {},
  impactAsync: async () => {},
  notificationAsync: async () => {},
}));
jest.mock('expo-audio', () => ({
  AudioQuality: {},
  IOSOutputFormat: {},
  requestRecordingPermissionsAsync: async () => ({ granted: true }),
  AudioModule: {
    AudioRecorder: class {
      uri = 'file:///cache/recording.m4a';
      async prepareToRecordAsync() {}
      record() {}
      getStatus = () => ({ durationMillis: 1000, metering: -10 });
      async stop() {}
      release() {}
    },
  },
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => ({ seekTo: async () => {}, play() {}, remove() {} }),
}));
