import { fireEvent, render, screen } from '@testing-library/react-native';
import { ProfileAvatar } from './ProfileAvatar';

test('a picture that fails gives way to the initials until there is another', () => {
  const draw = (uri: string) => <ProfileAvatar fullName="Thandi Nkosi" image={{ uri }} />;
  const { rerender } = render(draw('lost.png'));
  fireEvent(screen.getByTestId('profile-avatar-image'), 'error', { nativeEvent: { error: 'Not found' } });
  rerender(draw('lost.png'));
  screen.getByText('TN');

  rerender(draw('new.png'));
  screen.getByTestId('profile-avatar-image');
});
