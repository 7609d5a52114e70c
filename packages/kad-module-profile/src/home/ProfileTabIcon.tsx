/*
 * Draws the profile tab's icon in the colour it is given.
 */
import { ProfileAltIcon } from '../icons/account';

export function ProfileTabIcon({ color }: { color: string }) {
  return <ProfileAltIcon color={color} width={20} height={20} />;
}
