import { type Action, action, type EffectOn, effectOn } from 'easy-peasy';
import type { CrashReportingSettings } from 'kad-platform/crash-reporting/types';
import { device } from 'kad-platform/device';
import { initialiseSentry } from '../diagnostics/crashReporting';
import type { StoreModel } from './model';

export interface RemoteConfiguration {
  requiredVersion: string;
  updateUrl: string;
  sentryConfig: CrashReportingSettings;
}

export interface RemoteConfigModel extends RemoteConfiguration {
  setRemoteConfig: Action<RemoteConfigModel, RemoteConfiguration>;
  onRemoteConfigChanged: EffectOn<RemoteConfigModel, StoreModel>;
}

export const remoteConfig: RemoteConfigModel = {
  requiredVersion: device.version,
  updateUrl: '',
  sentryConfig: {
    enabled: true,
    sampleRate: 0,
    tracesSampleRate: 0,
    profilesSampleRate: 0,
    ignoreErrors: [],
    ignoreTransactions: [],
  },
  setRemoteConfig: action((state, { requiredVersion, updateUrl, sentryConfig }) => {
    Object.assign(state, { requiredVersion, updateUrl, sentryConfig });
  }),
  onRemoteConfigChanged: effectOn([(state) => state.sentryConfig], (_actions, { current: [sentryConfig] }) => {
    initialiseSentry(sentryConfig);
  }),
};
