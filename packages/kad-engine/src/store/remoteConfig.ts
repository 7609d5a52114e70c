import type { Action, ThunkOn } from 'easy-peasy';
import type { StoreModel } from './model';

export interface CrashReportingSettings {
  enabled: boolean;
  sampleRate: number;
  tracesSampleRate: number;
  profilesSampleRate: number;
  ignoreErrors: string[];
  ignoreTransactions: string[];
}

export interface RemoteConfiguration {
  requiredVersion: string;
  updateUrl: string;
  sentryConfig: CrashReportingSettings;
}

export interface RemoteConfigModel extends RemoteConfiguration {
  setRemoteConfig: Action<RemoteConfigModel, RemoteConfiguration>;
  onRemoteConfigChanged: ThunkOn<RemoteConfigModel, undefined, StoreModel>;
}
