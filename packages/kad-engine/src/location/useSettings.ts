import { ask } from '../dialogs/ask';
import { openPermissionSettings } from '../links/openPermissionSettings';

export interface SettingsPrompt {
  title: string;
  message: string;
  primaryActionText: string;
  secondaryActionText: string;
}

const showError = (message: string) => ask({ title: 'Error', message, primary: ['Okay'] });

const openAppSettings = ({ title, message, primaryActionText, secondaryActionText }: SettingsPrompt) =>
  ask({
    title,
    message,
    primary: [primaryActionText, () => openPermissionSettings('access')],
    secondary: [secondaryActionText],
  });

const showReTry = (message: string, retry: () => void) =>
  ask({ title: 'Location Permissions', message, primary: ['Retry', retry], secondary: ['Cancel'] });

/** Three standard dialogs about the phone's own settings. */
export const useSettings = () => ({ showError, openAppSettings, showReTry });
