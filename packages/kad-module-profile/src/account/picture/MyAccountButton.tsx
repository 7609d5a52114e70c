import { AuthenticatedImage, generateTestId, lazyView, type UserProfile, useStoreState } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CameraIcon, EditPenIcon } from '../../icons/account';
import { type PictureSource, useProfilePicture } from './useProfilePicture';

const { colors } = theme;

const PhotoSheet = lazyView(async () => (await import('./PhotoSheet')).PhotoSheet);

interface MyAccountButtonProps {
  size: number;
  containerRadius?: number;
  /** Adds the badge, and a press offers to change the picture. */
  showGoToProfile?: boolean;
}

/** The customer's picture, or their initials. */
export function MyAccountButton({ size, containerRadius = 15, showGoToProfile = false }: MyAccountButtonProps) {
  const { picture, upload } = useProfilePicture();
  const initials = useStoreState(({ auth: { userProfile } }) => initialsOf(userProfile));
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const badge = {
    width: size / 3,
    height: size / 3,
    backgroundColor: picture ? colors.brindleTeal : colors.skyLighter,
  };
  return (
    <>
      <TouchableOpacity
        accessibilityRole={showGoToProfile ? 'button' : 'image'}
        accessibilityLabel={
          showGoToProfile ? `Change profile photo, ${initials}` : picture ? 'Your photo' : 'Your initials'
        }
        testID={generateTestId('myAccountButton')}
        disabled={!showGoToProfile}
        onPress={() => setIsSheetOpen(true)}
      >
        <View style={[styles.frame, { width: size, height: size, borderRadius: containerRadius }]}>
          <CustomText
            value={initials}
            fontSize={size / 3}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={colors.white}
          />
          {picture && <Picture source={picture} />}
        </View>
        {showGoToProfile && (
          <View style={[styles.badge, badge]}>
            {picture ? <EditPenIcon width={15} height={15} fillColor={colors.white} /> : <CameraIcon />}
          </View>
        )}
      </TouchableOpacity>
      {showGoToProfile && <PhotoSheet isVisible={isSheetOpen} onClose={() => setIsSheetOpen(false)} onPick={upload} />}
    </>
  );
}

const initialsOf = ({ firstName, lastName }: UserProfile) =>
  [firstName, lastName]
    .map((name) => [...(name?.trim() ?? '')][0])
    .join('')
    .toUpperCase();

/** The former picture stays under the new one until that has loaded, so that a refresh does not blink. */
function Picture({ source }: { source: PictureSource }) {
  const [loaded, setLoaded] = useState(source);
  return (loaded.uri === source.uri ? [source] : [loaded, source]).map((each) => (
    <AuthenticatedImage
      key={each.uri}
      source={each}
      accessibilityLabel=""
      contentFit="cover"
      onLoad={() => setLoaded(each)}
      style={StyleSheet.absoluteFill}
    />
  ));
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: colors.brindleTeal },
  badge: {
    position: 'absolute',
    top: -10,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    borderWidth: 2,
    borderColor: colors.white,
  },
});
