import { useFocusEffect } from '@react-navigation/native';
import { AuthAPI, isRequestCanceled, withLoader } from 'kad-engine';
import { useState } from 'react';
import { MODULE_ID } from '../../constants';
import { currentSession } from '../../session';
import { showSlightIssue } from '../../ui/showSlightIssue';
import { GET_PROFILE_PICTURE, ProfileApi } from '../api';
import { refreshStoredProfile } from '../storedProfile';

export interface PictureSource {
  uri: string;
  headers: Record<string, string>;
}

interface CustomerRecord {
  identifier?: string;
  picture?: PictureSource;
}

/** The picture's address never changes, so the time in the query makes it load anew. */
const sourceOf = (identifier: string): PictureSource => ({
  uri: `${GET_PROFILE_PICTURE(identifier)}?${Date.now()}`,
  headers: { Userid: identifier },
});

async function loadRecord(): Promise<CustomerRecord | undefined> {
  const { uid, accessToken } = currentSession();
  const { result } = await AuthAPI.getUserProfileV2(uid, accessToken, MODULE_ID);
  if (!result?.userProfile) return undefined;
  const { identifier, profilePicture } = result.userProfile;
  return { identifier, picture: identifier && profilePicture ? sourceOf(identifier) : undefined };
}

/** The customer's picture. It and the stored profile are refreshed whenever the screen comes to the front. */
export function useProfilePicture() {
  const [record, setRecord] = useState<CustomerRecord>({});

  useFocusEffect(() => {
    let isInFront = true;
    refreshStoredProfile();
    loadRecord().then((loaded) => loaded && isInFront && setRecord(loaded));
    return () => {
      isInFront = false;
    };
  });

  async function upload(image: string, contentType: string) {
    const { accessToken, profile } = currentSession();
    const identifier = record.identifier ?? profile.userId ?? '';
    const data = { image, contentType, fileName: 'Profile Image' };
    const response = await withLoader(() => ProfileApi.uploadProfilePicture(identifier, accessToken, data));
    if (isRequestCanceled(response.error)) return;
    if (!response.ok) showSlightIssue();
    // A failed upload may have been stored after all, and a good one shows even when the record does not load.
    const loaded = await loadRecord();
    if (loaded) setRecord(loaded);
    else if (response.ok) setRecord({ identifier, picture: sourceOf(identifier) });
  }

  return { picture: record.picture, upload };
}
