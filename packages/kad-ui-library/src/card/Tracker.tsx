import styled from 'styled-components/native';
import { Button, type ButtonProps } from '../Button';
import { Fonts } from '../fonts';
import { Touchable } from '../Touchable';
import { addPrefix } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { ProfileAvatar, type ProfileAvatarProps } from './ProfileAvatar';

const { colors } = theme;

interface TrackerButton {
  title?: string;
  onPress?: () => void;
  buttonStyles?: Partial<ButtonProps>;
}

export interface TrackerProps {
  title?: string;
  testID?: string;
  trackerBackgroundColor?: string;
  padding?: string;
  onPress?: () => void;
  userAvatarDetails?: ProfileAvatarProps;
  secondaryButtonDetails?: TrackerButton;
  primaryButtonDetails?: TrackerButton & { isDisabled?: boolean };
  /** Takes the place of the primary button. */
  eta?: { message: string; color?: string };
  rightSideWidthPercentage?: number;
}

export function Tracker({
  title,
  testID,
  trackerBackgroundColor = colors.coreWhite,
  padding = '8px',
  onPress,
  userAvatarDetails,
  secondaryButtonDetails,
  primaryButtonDetails,
  eta,
  rightSideWidthPercentage = 54,
}: TrackerProps) {
  const base = addPrefix('tracker', testID);
  const leftSide = rightSideWidthPercentage === 0 ? 100 : 98 - rightSideWidthPercentage;
  return (
    <Container
      // Its buttons could not be reached in a banner that is read as one.
      accessible={!secondaryButtonDetails && (Boolean(eta) || !primaryButtonDetails)}
      testID={`${base}-container`}
      onPress={onPress}
      $color={trackerBackgroundColor}
      $padding={padding}
    >
      {userAvatarDetails && (
        <ProfileAvatar size={AVATAR_SIZE} {...userAvatarDetails} testID={`${base}-profile-avatar`} />
      )}
      <DetailsContainer>
        <LeftSideDetails $width={leftSide}>
          <CustomText
            value={title}
            testID={`${base}-title`}
            fontSize="14px"
            lineHeight="15px"
            fontFamily={Fonts.OpenSansBold700}
            fontColor={colors.charcoalbase}
          />
          {secondaryButtonDetails && (
            <Button
              title={secondaryButtonDetails.title}
              onPress={secondaryButtonDetails.onPress}
              testID={`${base}-secondary-button-container`}
              buttonTitleTestID={`${base}-secondary-button-title`}
              {...secondaryButtonDetails.buttonStyles}
            />
          )}
        </LeftSideDetails>
        <RightSideDetails $width={rightSideWidthPercentage}>
          {eta ? (
            <CustomText
              value={eta.message}
              testID={`${base}-eta`}
              fontSize="11px"
              lineHeight="15px"
              fontColor={eta.color || colors.charcoalbase}
            />
          ) : (
            primaryButtonDetails && (
              <Button
                title={primaryButtonDetails.title}
                onPress={primaryButtonDetails.onPress}
                disabled={primaryButtonDetails.isDisabled}
                testID={`${base}-primary-button-container`}
                buttonTitleTestID={`${base}-primary-button-title`}
                height="auto"
                width="100%"
                textTransform="capitalize"
                {...primaryButtonDetails.buttonStyles}
              />
            )
          )}
        </RightSideDetails>
      </DetailsContainer>
    </Container>
  );
}

const AVATAR_SIZE = { conatinerSize: 40, fontSize: 15 };

const Container = styled(Touchable)<{ $color: string; $padding: string }>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 10px;
  padding: ${({ $padding }) => $padding};
  border-radius: 20px;
  background-color: ${({ $color }) => $color};
  overflow: hidden;
`;

const DetailsContainer = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 10px;
`;

const LeftSideDetails = styled.View<{ $width: number }>`
  flex-shrink: 1;
  max-width: ${({ $width }) => $width}%;
  align-items: flex-start;
`;

const RightSideDetails = styled.View<{ $width: number }>`
  flex-shrink: 1;
  max-width: ${({ $width }) => $width}%;
`;
