import { Image, type ImageProps } from 'expo-image';
import { memo, useState } from 'react';
import styled from 'styled-components/native';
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

/** A person's picture, or their initials. Lists draw many of them. */
export const ProfileAvatar = memo(function ProfileAvatar({
  fullName = '',
  size = {},
  image,
  avatarBadge,
  backgroundColor = colors.curavoDarkTeal,
  initialsTextColor = colors.coreWhite,
  badgeBorderColor = colors.coreWhite,
  onPress,
  testID = 'profile-avatar',
}: ProfileAvatarProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const { conatinerSize: diameter, fontSize } = { ...ProfileAvatarDefaultSizing, ...size };
  const badge = Math.round(0.45 * diameter);
  return (
    <AvatarWrapper
      accessible
      accessibilityRole={onPress ? 'button' : 'image'}
      accessibilityLabel={fullName || undefined}
      testID={testID}
      onPress={onPress}
      $diameter={diameter}
    >
      <AvatarContainer testID={`${testID}-container`} $diameter={diameter} $color={backgroundColor}>
        {image && !hasFailed ? (
          <Image
            source={image}
            testID={`${testID}-image`}
            style={{ width: diameter, height: diameter, borderRadius: diameter / 2 }}
            onError={() => setHasFailed(true)}
          />
        ) : (
          <CustomText
            value={getInitialsFromFullName(fullName) || '?'}
            testID={`${testID}-initials`}
            fontSize={`${fontSize}px`}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={initialsTextColor}
          />
        )}
      </AvatarContainer>
      {avatarBadge ? (
        <AvatarBadgeContainer testID={`${testID}-badge-container`} $diameter={badge} $color={badgeBorderColor}>
          <Image
            source={avatarBadge}
            testID={`${testID}-badge-image`}
            style={{ width: badge - 4, height: badge - 4, borderRadius: badge / 2 }}
          />
        </AvatarBadgeContainer>
      ) : null}
    </AvatarWrapper>
  );
});

const AvatarWrapper = styled(Touchable)<{ $diameter: number }>`
  width: ${({ $diameter }) => $diameter}px;
  height: ${({ $diameter }) => $diameter}px;
`;

const AvatarContainer = styled.View<{ $diameter: number; $color: string }>`
  width: ${({ $diameter }) => $diameter}px;
  height: ${({ $diameter }) => $diameter}px;
  align-items: center;
  justify-content: center;
  border-radius: ${({ $diameter }) => $diameter / 2}px;
  background-color: ${({ $color }) => $color};
  overflow: hidden;
`;

const AvatarBadgeContainer = styled.View<{ $diameter: number; $color: string }>`
  position: absolute;
  top: 0;
  right: -4px;
  width: ${({ $diameter }) => $diameter}px;
  height: ${({ $diameter }) => $diameter}px;
  border: 2px solid ${({ $color }) => $color};
  border-radius: ${({ $diameter }) => $diameter / 2}px;
  overflow: hidden;
`;
