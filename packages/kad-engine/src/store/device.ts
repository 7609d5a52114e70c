import type { Action } from 'easy-peasy';

export interface AppInfoModel {
  version: string;
  buildNumber: string;
  appId: string;
  appStatus: string;
  timestamps: { wentInactiveAt: number | null };
  setAppInfo: Action<AppInfoModel, { version: string; buildNumber: string; appId: string }>;
  setAppStatus: Action<AppInfoModel, string>;
}

export interface ConnectionStatus {
  isConnected: boolean;
  connectionType: string;
  ipAddress: string;
}

export interface DeviceInfoModel {
  deviceId: string;
  connectionStatus: ConnectionStatus;
  setDeviceInfo: Action<DeviceInfoModel, { deviceId: string }>;
  setDeviceStatus: Action<DeviceInfoModel, ConnectionStatus>;
}
