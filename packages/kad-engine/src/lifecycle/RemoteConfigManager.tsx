import { device } from 'kad-platform/device';
import { openLink } from 'kad-platform/links';
import { CustomText } from 'kad-ui-library';
import { useEffect } from 'react';
import { useStoreActions, useStoreState } from '../store/hooks';
import { compareVersions } from './compareVersions';
import { useRemoteConfig } from './useRemoteConfig';

/** Asks for a newer app, with no way around it, when this one may no longer be used. */
export function RemoteConfigManager() {
  useRemoteConfig();
  const requiredVersion = useStoreState((state) => state.remoteConfig.requiredVersion);
  const updateUrl = useStoreState((state) => state.remoteConfig.updateUrl);
  const isSignedIn = useStoreState((state) => state.auth.isAuthenticated);
  const { showModal } = useStoreActions((actions) => actions.ui.modal);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-out closes every dialog, and this one has to return
  useEffect(() => {
    if (compareVersions(device.version, requiredVersion) !== -1) return;
    showModal({
      title: 'Update Required',
      bodyContent: (
        <CustomText
          value="Update to the latest version to catch exciting new features in our app."
          textAlign="center"
          style={{ marginHorizontal: 16 }}
        />
      ),
      primaryActionText: 'Update Now',
      primaryAction: () => {
        openLink(updateUrl).catch(() => {});
      },
      dismissable: false,
    });
  }, [requiredVersion, updateUrl, isSignedIn, showModal]);

  return null;
}
