import { type Action, action } from 'easy-peasy';

export interface AppInfoModel {
  version: string;
  buildNumber: string;
  appId: string;
  appStatus: string;
  timestamps: { wentInactiveAt: number | null };
  setAppInfo: Action<AppInfoModel, { version: string; buildNumber: string; appId: string }>;
  setAppStatus: Action<AppInfoModel, string>;
}

interface ConnectionStatus {
  /** Null while it is not known yet. */
  isConnected: boolean | null;
  connectionType: string;
  ipAddress: string;
}

export interface DeviceInfoModel {
  deviceId: string;
  connectionStatus: ConnectionStatus;
  setDeviceInfo: Action<DeviceInfoModel, { deviceId: string }>;
  setDeviceStatus: Action<DeviceInfoModel, ConnectionStatus>;
}

export const appInfo: AppInfoModel = {
  version: '',
  buildNumber: '',
  appId: '',
  appStatus: 'active',
  timestamps: { wentInactiveAt: null },
  setAppInfo: action((state, { version, buildNumber, appId }) => {
    Object.assign(state, { version, buildNumber, appId });
  }),
  setAppStatus: action((state, status) => {
    if (status === 'inactive' || status === 'background') state.timestamps.wentInactiveAt = Date.now();
    state.appStatus = status;
  }),
};

export const deviceInfo: DeviceInfoModel = {
  deviceId: '',
  connectionStatus: { isConnected: false, connectionType: '', ipAddress: '' },
  setDeviceInfo: action((state, { deviceId }) => {
    state.deviceId = deviceId;
  }),
  setDeviceStatus: action((state, status) => {
    state.connectionStatus = status;
  }),
};
