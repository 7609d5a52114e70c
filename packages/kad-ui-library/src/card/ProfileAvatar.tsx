import { Image, type ImageProps } from 'expo-image';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Fonts } from '../fonts';
import { Touchable } from '../Touchable';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { getInitialsFromFullName } from './initials';

const { colors } = theme;

export const ProfileAvatarDefaultSizing = { conatinerSize: 56, fontSize: 21 };

export interface ProfileAvatarProps {
  fullName?: string;
  size?: Partial<typeof ProfileAvatarDefaultSizing>;
  image?: ImageProps['source'];
  /** A small picture at the top right. */
  avatarBadge?: ImageProps['source'];
  backgroundColor?: string;
  initialsTextColor?: string;
  badgeBorderColor?: string;
  onPress?: () => void;
  testID?: string;
}

/** What tells one picture from another: callers may make a new `source` object for the same one. */
const getAddress = (image: ImageProps['source']) =>
  image && typeof image === 'object' && 'uri' in image ? image.uri : image;

/** A person's picture, or their initials. */
export const ProfileAvatar = memo(function ProfileAvatar({
  fullName = '',
  size = {},
  image,
  avatarBadge,
  backgroundColor = colors.curavoDarkTeal,
  initialsTextColor = colors.white,
  badgeBorderColor = colors.white,
  onPress,
  testID = 'profile-avatar',
}: ProfileAvatarProps) {
  const address = getAddress(image);
  const [failedAddress, setFailedAddress] = useState<typeof address>();
  const { conatinerSize: diameter, fontSize } = { ...ProfileAvatarDefaultSizing, ...size };
  const badge = Math.round(0.45 * diameter);
  return (
    <Touchable
      accessible
      accessibilityRole={onPress ? 'button' : 'image'}
      accessibilityLabel={fullName || 'Profile picture'}
      testID={testID}
      onPress={onPress}
      style={{ width: diameter, height: diameter }}
    >
      <View
        testID={`${testID}-container`}
        style={[styles.avatar, { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor }]}
      >
        {image && address !== failedAddress ? (
          <Image
            source={image}
            // A patient's portrait must not stay on the phone after a sign-out.
            cachePolicy="memory"
            accessibilityLabel=""
            testID={`${testID}-image`}
            style={{ width: diameter, height: diameter, borderRadius: diameter / 2 }}
            onError={() => setFailedAddress(address)}
          />
        ) : (
          <CustomText
            value={getInitialsFromFullName(fullName) || '?'}
            testID={`${testID}-initials`}
            fontSize={fontSize}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={initialsTextColor}
          />
        )}
      </View>
      {avatarBadge ? (
        <View
          testID={`${testID}-badge-container`}
          style={[
            styles.badge,
            { width: badge, height: badge, borderColor: badgeBorderColor, borderRadius: badge / 2 },
          ]}
        >
          <Image
            source={avatarBadge}
            accessibilityLabel=""
            testID={`${testID}-badge-image`}
            style={{ width: badge - 4, height: badge - 4, borderRadius: badge / 2 }}
          />
        </View>
      ) : null}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  avatar: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  badge: { position: 'absolute', top: 0, right: -4, borderWidth: 2, overflow: 'hidden' },
});
