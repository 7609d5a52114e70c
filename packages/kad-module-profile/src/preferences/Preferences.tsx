/*
 * Draws the communication preferences form and turns each tap into a complete new set of choices.
 * One hook holds the choices and whether they are unsaved, another tells whether the device lets
 * notifications through, and both feed the stateless form in the lower half. Edits travel back up
 * through change, and nothing is sent until the footer button calls save. When the load fails, a
 * retry view takes the place of the form.
 */
import { CouldNotLoad } from 'kad-engine';
import { CommunicationIcon, NotificationIcon } from '../icons/preferences';
import { FooterButton, FooterPage } from '../ui/FooterPage';
import { StyledDivider } from '../ui/StyledDivider';
import { type Choices, getContactTitleByCode, withChannel, withMarketing } from './choices';
import { ContactPreferenceCodes } from './constants';
import { CommsPreferenceTick, CommunicationPreferenceToggle } from './controls';
import { askToAllowNotifications, PermissionSnackbar } from './notificationPrompts';
import { useCommsPreference } from './useCommsPreference';
import { useNotificationPermission } from './useNotificationPermission';

const { MobileApp, WhatsApp } = ContactPreferenceCodes;

export function Preferences() {
  const { choices, change, hasChanges, save, hasFailed, reload } = useCommsPreference();
  // There are three states here. While the permission is unread (undefined) no snackbar shows, yet
  // push still counts as blocked, because canPush needs an exact true.
  const { isPermissionGranted, openSettings } = useNotificationPermission();
  return (
    <FooterPage
      title="Communication Preferences"
      buttons={
        <FooterButton
          title="Save My Preferences"
          testID="saveCommunicationPreferences"
          disabled={!hasChanges}
          onPress={() => save()}
        />
      }
    >
      {isPermissionGranted === false && <PermissionSnackbar openSettings={openSettings} />}
      {hasFailed ? (
        <CouldNotLoad onRetry={reload} />
      ) : (
        <CommunicationPreference
          choices={choices}
          onChange={change}
          canPush={isPermissionGranted === true}
          onPushBlocked={() => askToAllowNotifications(openSettings)}
        />
      )}
    </FooterPage>
  );
}

interface CommunicationPreferenceProps {
  choices: Choices;
  /**
   * Takes the whole next set, not a difference, so a caller must carry over the fields it leaves
   * alone.
   */
  onChange: (choices: Choices) => void;
  canPush: boolean;
  /**
   * Runs in place of onChange when a push tick needs the device permission first.
   */
  onPushBlocked: () => void;
}

/**
 * The push tick under Order Updates mirrors the device permission instead of a saved choice, and
 * is disabled once that is granted. Under marketing, switching the MobileApp channel on without
 * the permission opens the prompt and leaves the choices as they are; switching it off goes
 * through regardless. With active false and canPush false a tap calls onPushBlocked, with active
 * true it calls withChannel(choices, code, false).
 */
function CommunicationPreference({ choices, onChange, canPush, onPushBlocked }: CommunicationPreferenceProps) {
  return (
    <>
      <CommunicationPreferenceToggle
        title="Order Updates"
        description="We use push & WhatsApp notifications to keep you updated on the progress of your order."
        icon={<NotificationIcon />}
        isActive
      >
        <CommsPreferenceTick
          title={getContactTitleByCode(MobileApp)}
          testID="push-notification"
          isActive={canPush}
          disabled={canPush}
          onToggle={onPushBlocked}
        />
        <CommsPreferenceTick
          title={getContactTitleByCode(WhatsApp)}
          testID="whatapp"
          isActive={choices.whatsAppCommunicationOPT}
          onToggle={() => onChange({ ...choices, whatsAppCommunicationOPT: !choices.whatsAppCommunicationOPT })}
        />
      </CommunicationPreferenceToggle>
      <StyledDivider />
      <CommunicationPreferenceToggle
        title="Brindle Marketing"
        description="Get all the latest Brindle deals and promos"
        icon={<CommunicationIcon />}
        isActive={choices.communicationConsentPreference}
        onToggle={(isActive) => onChange(withMarketing(choices, isActive))}
      >
        {choices.contactPreferences.map(({ code, active }) => (
          <CommsPreferenceTick
            key={code}
            title={getContactTitleByCode(code)}
            isActive={active}
            onToggle={() =>
              code === MobileApp && !active && !canPush
                ? onPushBlocked()
                : onChange(withChannel(choices, code, !active))
            }
          />
        ))}
      </CommunicationPreferenceToggle>
    </>
  );
}
