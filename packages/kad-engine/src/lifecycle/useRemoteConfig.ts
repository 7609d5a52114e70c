import { addBreadcrumb, getErrorMessage } from 'kad-platform/crash-reporting';
import type { CrashReportingSettings } from 'kad-platform/crash-reporting/types';
import { device } from 'kad-platform/device';
import { remoteConfiguration } from 'kad-platform/remote-configuration';
import { useEffect } from 'react';
import { builtInCrashReporting } from '../diagnostics/crashReporting';
import { useStoreActions } from '../store/hooks';
import type { RemoteConfiguration } from '../store/remoteConfig';

/** Reads once which version may still be used, where to get a newer one, and how much is reported. */
export function useRemoteConfig() {
  const { setRemoteConfig } = useStoreActions((actions) => actions.remoteConfig);
  useEffect(() => {
    load().then(setRemoteConfig, (error) => {
      addBreadcrumb('remote config', 'remote config', { failed: getErrorMessage(error) });
      setRemoteConfig({ requiredVersion: device.version, updateUrl: '', sentryConfig: builtInCrashReporting });
    });
  }, [setRemoteConfig]);
}

async function load(): Promise<RemoteConfiguration> {
  await remoteConfiguration.setDefaults({
    requiredVersion: device.version,
    sentryConfig: JSON.stringify({ default: builtInCrashReporting }),
  });
  const newConfig = await remoteConfiguration.fetchAndActivate();
  addBreadcrumb('remote config', 'remote config', { newConfig });
  return {
    requiredVersion: remoteConfiguration.getText('requiredVersion'),
    updateUrl: remoteConfiguration.getText('updateUrl'),
    sentryConfig: settingsFor(device.version, JSON.parse(remoteConfiguration.getText('sentryConfig'))),
  };
}

/** The record of this version, whatever follows its first hyphen, else that of all others. */
function settingsFor(version: string, byVersion: Record<string, CrashReportingSettings>): CrashReportingSettings {
  const own = version.split('-', 1)[0] ?? version;
  return (Object.hasOwn(byVersion, own) && byVersion[own]) || byVersion.default || builtInCrashReporting;
}
