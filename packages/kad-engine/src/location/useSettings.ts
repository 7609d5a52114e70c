import { openAppSettings as openPhoneSettings } from 'kad-platform/links';
import { useStoreActions } from '../store/hooks';

export interface SettingsPrompt {
  title: string;
  message: string;
  primaryActionText: string;
  secondaryActionText: string;
}

/** Three standard dialogs about the phone's own settings. */
export function useSettings() {
  const { showModal, hideModal } = useStoreActions((actions) => actions.ui.modal);

  const showError = (message: string) =>
    showModal({ title: 'Error', message, primaryActionText: 'Okay', primaryAction: () => hideModal() });

  const openAppSettings = ({ title, message, primaryActionText, secondaryActionText }: SettingsPrompt) =>
    showModal({
      title,
      message,
      primaryActionText,
      primaryAction: () => {
        hideModal();
        openPhoneSettings();
      },
      secondaryActionText,
      secondaryAction: () => hideModal(),
    });

  const showReTry = (message: string, retry: () => void) =>
    showModal({
      title: 'Location Permissions',
      message,
      primaryActionText: 'Retry',
      primaryAction: () => {
        hideModal();
        retry();
      },
      secondaryActionText: 'Cancel',
      secondaryAction: () => hideModal(),
    });

  return { showError, openAppSettings, showReTry };
}
