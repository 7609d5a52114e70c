import { Image } from 'expo-image';
import type { LinkedUser } from 'kad-contracts/lists';
import { AuthenticatedImage } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { Drawing, Line, userLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { envConfig } from '../../api/environment';
import { path } from '../../api/urls';
import { currentUserId } from '../listActions';

const { colors } = theme;

/** Never the address in the member's record: the customer's token would go wherever that points. */
const pictureAddress = (id: string, time: number) =>
  envConfig.AUTH_BASE_URL + path`/customers/${id}/profile-picture?t=${time}`;

/** A member, or a contact of this phone, which has no `id`. */
export function Portrait({ person }: { person: LinkedUser }) {
  const [visitedAt] = useState(Date.now);
  const { id, firstName = '', lastName = '', profilePicture } = person;
  // Someone who has not answered yet goes by a number.
  const initials = `${firstName.charAt(0)}${lastName.charAt(0)}`.replace(/[\d+]/g, '').toUpperCase();

  function content() {
    if (profilePicture && id) {
      const uri = pictureAddress(id, visitedAt);
      return (
        <AuthenticatedImage
          source={{ uri, headers: { Userid: currentUserId() } }}
          accessibilityLabel=""
          style={StyleSheet.absoluteFill}
        />
      );
    }
    if (profilePicture)
      return <Image source={{ uri: profilePicture }} accessibilityLabel="" style={StyleSheet.absoluteFill} />;
    if (initials) return <CustomText value={initials} style={styles.initials} />;
    return (
      <Drawing width={24} height={24} viewBox="0 0 24 24">
        <Line d={userLine} stroke={colors.coreWhite} />
      </Drawing>
    );
  }

  return (
    <View aria-hidden style={styles.frame}>
      {content()}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 25,
    backgroundColor: colors.brindleDark,
  },
  initials: { fontFamily: Fonts.OpenSansExtraBold800, fontSize: 18, color: colors.coreWhite },
});
