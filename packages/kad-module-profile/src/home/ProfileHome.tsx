import { MessagePage, type ScreenProps, useStoreState } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { basketLine, heartLine, starLine, userLine } from 'kad-ui-library/artwork';

export function ProfileHome({ onLogout }: ScreenProps<'module-profile-Home'>) {
  const firstName = useStoreState((state) => state.auth.userProfile.firstName);
  return (
    <MessagePage
      drawing={userLine}
      accents={[heartLine, starLine, basketLine]}
      title={firstName ? `Hello, ${firstName}` : 'Hello there'}
      text="This is your corner of the shop. Your details and preferences will be kept here."
    >
      <Button variant="primary" outlined title="Log Out" onPress={onLogout} />
    </MessagePage>
  );
}
