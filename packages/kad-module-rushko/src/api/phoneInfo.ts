import { device } from 'kad-platform/device';

/** The phone as the order-issue calls describe it. */
export function getPhoneInfo() {
  return {
    appVersion: `${device.version}.${device.buildNumber}`,
    phoneOS: `${device.systemName} ${device.osVersion}`,
    phoneModel: device.model,
  };
}
