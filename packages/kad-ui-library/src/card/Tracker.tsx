import { Platform, StyleSheet, View } from 'react-native';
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
  padding?: number;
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
  trackerBackgroundColor = colors.white,
  padding = 8,
  onPress,
  userAvatarDetails,
  secondaryButtonDetails,
  primaryButtonDetails,
  eta,
  rightSideWidthPercentage = 54,
}: TrackerProps) {
  const base = addPrefix('tracker', testID);
  const leftSide = rightSideWidthPercentage === 0 ? 100 : 98 - rightSideWidthPercentage;
  const hasButtons = Boolean(secondaryButtonDetails || (primaryButtonDetails && !eta));
  return (
    <Touchable
      // A screen reader could not reach the buttons inside an accessible container.
      accessible={!hasButtons}
      // In a browser a button may not contain one.
      {...(onPress && hasButtons && Platform.OS === 'web' && { accessibilityRole: 'link' })}
      testID={`${base}-container`}
      onPress={onPress}
      style={[styles.container, { padding, backgroundColor: trackerBackgroundColor }]}
    >
      {userAvatarDetails && (
        <ProfileAvatar size={AVATAR_SIZE} {...userAvatarDetails} testID={`${base}-profile-avatar`} />
      )}
      <View style={styles.details}>
        <View style={[styles.left, { maxWidth: `${leftSide}%` }]}>
          <CustomText
            value={title}
            testID={`${base}-title`}
            fontSize={14}
            lineHeight={15}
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
        </View>
        <View style={[styles.right, { maxWidth: `${rightSideWidthPercentage}%` }]}>
          {eta ? (
            <CustomText
              value={eta.message}
              testID={`${base}-eta`}
              fontSize={11}
              lineHeight={15}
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
        </View>
      </View>
    </Touchable>
  );
}

const AVATAR_SIZE = { conatinerSize: 40, fontSize: 15 };

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    borderRadius: 20,
    overflow: 'hidden',
  },
  details: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  left: { flexShrink: 1, alignItems: 'flex-start' },
  right: { flexShrink: 1 },
});
