import { useFocusEffect } from '@react-navigation/native';
import type { CustomerProfile } from 'kad-contracts/customer';
import { useWrite, withLoader } from 'kad-engine';
import { useState } from 'react';
import { currentSession } from '../../session';
import { showSlightIssue } from '../../ui/showSlightIssue';
import { GET_PROFILE_PICTURE, ProfileApi } from '../api';
import { getCustomerRecord, refreshStoredProfile } from '../storedProfile';

export interface PictureSource {
  uri: string;
  headers: Record<string, string>;
}

/** The picture's address never changes, so the time in the query makes it load anew. */
const sourceOf = ({ identifier = '' }: CustomerProfile): PictureSource => ({
  uri: `${GET_PROFILE_PICTURE(identifier)}?${Date.now()}`,
  headers: { Userid: identifier },
});

interface ShownRecord extends CustomerProfile {
  picture?: PictureSource;
}

async function loadRecord(): Promise<ShownRecord | undefined> {
  const record = (await getCustomerRecord()).result?.userProfile;
  return record && { ...record, picture: record.profilePicture ? sourceOf(record) : undefined };
}

/** The customer's picture. It and the stored profile are refreshed whenever the screen comes to the front. */
export function useProfilePicture() {
  const [record, setRecord] = useState<ShownRecord>();

  useFocusEffect(() => {
    let isInFront = true;
    refreshStoredProfile();
    loadRecord().then((loaded) => loaded && isInFront && setRecord(loaded));
    return () => {
      isInFront = false;
    };
  });

  const { send: upload } = useWrite(
    (image: string, contentType: string) =>
      withLoader(async () =>
        ProfileApi.uploadProfilePicture({
          record: record ?? (await loadRecord()),
          accessToken: currentSession().accessToken,
          data: { image, contentType, fileName: 'Profile Image' },
        }),
      ),
    {
      async done() {
        const loaded = await loadRecord();
        // A stored picture shows even when the record does not load.
        setRecord((former) => loaded ?? (former && { ...former, picture: sourceOf(former) }));
      },
      failed: (failure) => showSlightIssue(undefined, failure),
    },
  );

  return { picture: record?.picture, upload };
}
