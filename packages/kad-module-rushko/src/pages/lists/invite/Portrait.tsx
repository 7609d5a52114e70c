import { Image } from 'expo-image';
import type { LinkedUser } from 'kad-contracts/lists';
import { AuthenticatedImage } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { userLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { currentUserId } from '../../../customer/lists/listActions';
import { profilePictureUrl } from '../../../customer/profile/api';
import { LineIcon } from '../../../icons/LineIcon';

const { colors } = theme;

/** A member, or a contact of this phone, which has no `id`. */
export function Portrait({ person }: { person: LinkedUser }) {
  const [openedTime] = useState(Date.now);
  const { id, firstName = '', lastName = '', profilePicture } = person;
  // Someone who has not answered yet goes by a number.
  const initials = `${firstName.charAt(0)}${lastName.charAt(0)}`.replace(/[\d+]/g, '').toUpperCase();

  function content() {
    if (profilePicture && id) {
      // Never the address in the member's record: the customer's token would go wherever that points.
      const uri = `${profilePictureUrl(id)}?t=${openedTime}`;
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
    return <LineIcon line={userLine} color={colors.white} />;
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
  initials: { fontFamily: Fonts.OpenSansExtraBold800, fontSize: 18, color: colors.white },
});
