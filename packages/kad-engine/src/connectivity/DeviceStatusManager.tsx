import { device, getDeviceId } from 'kad-platform/device';
import { getNetworkStatus, subscribeToNetwork } from 'kad-platform/network';
import { useEffect } from 'react';
import { ToastyType } from '../constants';
import { useStoreActions } from '../store/hooks';

const OFFLINE_TOAST = 'offline';

/** Keeps the store in step with the phone and its connection. */
export function DeviceStatusManager() {
  const { appInfo, deviceInfo, ui } = useStoreActions((actions) => actions);

  useEffect(() => {
    appInfo.setAppInfo({ version: device.version, buildNumber: device.buildNumber, appId: 'rushko' });
    getDeviceId().then((deviceId) => deviceInfo.setDeviceInfo({ deviceId }));
  }, [appInfo, deviceInfo]);

  useEffect(() => {
    const { showToasty, hideToastyById } = ui.toastyNotification;
    const report = () => {
      const { isConnected, type, ipAddress } = getNetworkStatus();
      deviceInfo.setDeviceStatus({ isConnected, connectionType: type, ipAddress });
      if (isConnected) hideToastyById(OFFLINE_TOAST);
      else {
        showToasty({
          id: OFFLINE_TOAST,
          message: 'No Network Connection',
          type: ToastyType.Warning,
          hasDismissButton: true,
          isPersisted: true,
        });
      }
    };
    // While the status is unknown, the first report comes through the subscription.
    if (getNetworkStatus().isConnected !== null) report();
    return subscribeToNetwork(report);
  }, [deviceInfo, ui]);

  return null;
}
