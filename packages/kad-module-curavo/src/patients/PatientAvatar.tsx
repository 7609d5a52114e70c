import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { useAuthenticatedSource, useStoreState } from 'kad-engine';
import { usePrivatePicture } from 'kad-platform/private-picture';
import { ProfileAvatar, type ProfileAvatarProps } from 'kad-ui-library';
import { Relationship } from '../constants';
import { getProfileAvatarSource } from '../documents/sources';
import { getPatientFullName } from './displayName';

type Portrayed = Pick<PharmacyPatient, 'firstName' | 'lastName' | 'relationship' | 'profilePictureURL'>;

/** The `image` for a `ProfileAvatar`, fetched with a live token. */
export function useAvatarImage(patient?: Portrayed | null) {
  const hasUserId = useStoreState(({ auth }) => Boolean(auth.userProfile.userId));
  return usePrivatePicture(useAuthenticatedSource(hasUserId ? getProfileAvatarSource(patient) : undefined));
}

export function PatientAvatar({ patient, size }: { patient?: Portrayed | null } & Pick<ProfileAvatarProps, 'size'>) {
  const image = useAvatarImage(patient);
  return <ProfileAvatar fullName={getPatientFullName(patient)} image={image} size={size} />;
}

/** The signed-in customer, who may have no patient profile yet. */
export function CustomerAvatar({ size }: Pick<ProfileAvatarProps, 'size'>) {
  const { firstName, lastName } = useStoreState(({ auth }) => auth.userProfile);
  return <PatientAvatar patient={{ firstName, lastName, relationship: Relationship.Self }} size={size} />;
}
