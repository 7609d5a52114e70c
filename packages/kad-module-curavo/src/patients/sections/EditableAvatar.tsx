/*
 * Shows a profile picture that can be pressed to add or change the photo. With neither a photo nor
 * a name it is a single camera button; otherwise it is the avatar with a small badge in its
 * corner. The component only reports the press, and picking the photo is up to the caller.
 */
import { AddPhotoCameraIcon, EditIcon, ProfileAvatar, TouchRoom, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { EDITABLE_AVATAR_SIZE } from '../../constants';

const { colors } = theme;

const SIDE = EDITABLE_AVATAR_SIZE.conatinerSize;
/**
 * The badge and its icon scale with the avatar: a side of 100 would give a badge of 36 and an icon
 * of 21, rounded from 20.88.
 */
const BADGE_SIDE = Math.round(SIDE * 0.36);
const BADGE_ICON_SIDE = Math.round(BADGE_SIDE * 0.58);

interface EditableAvatarProps {
  fullName: string;
  image?: { uri: string };
  onPress: () => void;
  testID: string;
}

export function EditableAvatar({ fullName, image, onPress, testID }: EditableAvatarProps) {
  // Shared by the placeholder and the badge, so both are announced alike. Without as const the
  // role would widen to string and no longer fit the prop type.
  const button = {
    accessibilityRole: 'button',
    accessibilityLabel: image ? 'Change profile photo' : 'Add profile photo',
    onPress,
  } as const;

  // A name of spaces alone counts as empty, since it would leave the avatar without initials to
  // draw.
  if (!image && fullName.trim() === '') {
    return (
      <TouchableOpacity {...button} testID={testID} style={[styles.disc, styles.placeholder]}>
        <AddPhotoCameraIcon size={SIDE / 2} testId={`${testID}-add-icon`} />
      </TouchableOpacity>
    );
  }
  // Avatar and badge both call onPress, so a press on either has the same effect.
  return (
    <View>
      <ProfileAvatar
        fullName={fullName}
        image={image}
        size={EDITABLE_AVATAR_SIZE}
        testID={`${testID}-avatar`}
        onPress={onPress}
      />
      <TouchableOpacity {...button} testID={`${testID}-badge`} style={[styles.disc, styles.badge]}>
        <TouchRoom />
        {image ? (
          <EditIcon size={BADGE_ICON_SIDE} testId={`${testID}-edit-icon`} />
        ) : (
          <AddPhotoCameraIcon size={BADGE_ICON_SIDE} testId={`${testID}-add-icon`} />
        )}
      </TouchableOpacity>
    </View>
  );
}

/**
 * A radius as large as the whole side is more than half of either disc, so both the placeholder
 * and the smaller badge come out round.
 */
const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: SIDE, backgroundColor: colors.curavoTealTint },
  placeholder: { width: SIDE, height: SIDE },
  badge: { position: 'absolute', top: -2, right: -2, width: BADGE_SIDE, height: BADGE_SIDE },
});
