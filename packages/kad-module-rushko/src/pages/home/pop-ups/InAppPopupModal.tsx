/*
 * Draws one pop-up as a card: a picture, a heading, a message and up to two buttons, each left out
 * when the pop-up lacks what it needs. Showing the card is what marks the pop-up as seen. Both
 * buttons close it through `closeModal`, and the call to action then follows the pop-up's link.
 */
import { Image } from 'expo-image';
import { followPopUp, type UniversalPopUp } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { setPopupAsSeen } from './inAppPopups';

const { colors } = theme;

/**
 * The height on a roomy window. One 667 high leaves 667 - 380 = 287 and the picture takes that;
 * from 736 upwards it gets the full 356.
 */
const PICTURE_HEIGHT = 356;
/** On a small phone the picture gives way to the text and the buttons. */
const ROOM_BELOW_PICTURE = 380;

interface InAppPopupModalProps extends UniversalPopUp {
  closeModal: () => void;
}

export function InAppPopupModal({ closeModal, ...popup }: InAppPopupModalProps) {
  const { id, icon, header, message, callToAction, closeButton, isForCallToAction } = popup;
  const { height } = useWindowDimensions();
  // Gives the picture a tinted ground until `onLoad` fires. If it never loads, the tint stays.
  const [isPictureWaiting, setIsPictureWaiting] = useState(true);
  useEffect(() => {
    // A pop-up that came without an id has an empty one by now, and there is nothing to report for
    // it.
    if (id) setPopupAsSeen(id);
  }, [id]);

  const follow = () => {
    // The card is told to close first, so that the link's target does not open while the card is
    // still wanted.
    closeModal();
    followPopUp(popup);
  };

  return (
    <View style={styles.card}>
      {!!icon && (
        <Image
          source={icon}
          accessibilityLabel=""
          style={[
            { height: Math.min(PICTURE_HEIGHT, height - ROOM_BELOW_PICTURE) },
            isPictureWaiting && styles.waitingPicture,
          ]}
          onLoad={() => setIsPictureWaiting(false)}
        />
      )}
      <View style={styles.content}>
        {!!header && (
          <CustomText
            value={header}
            accessibilityRole="header"
            fontSize={20}
            lineHeight={24}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={colors.black80}
            textAlign="center"
          />
        )}
        {!!message && (
          <CustomText
            value={message}
            fontSize={16}
            lineHeight={18}
            fontColor={colors.greyLight}
            textAlign="center"
            style={styles.message}
          />
        )}
        {!!callToAction && !!popup.deepLinkType && (
          <Button
            {...BUTTON}
            title={callToAction}
            height={56}
            fontFamily={Fonts.OpenSansExtraBold800}
            titleColor={colors.white}
            buttonColor={colors.brindleTeal}
            onPress={follow}
          />
        )}
        {!!closeButton && (
          <Button
            {...BUTTON}
            title={closeButton}
            fontFamily={Fonts.OpenSansBold700}
            titleColor={isForCallToAction ? colors.charcoalDark : colors.white}
            buttonColor={isForCallToAction ? colors.white : colors.brindleTeal}
            onPress={closeModal}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Spread first on both buttons, so what a button sets after it wins. `as const` keeps '100%' a
 * literal type.
 */
const BUTTON = { width: '100%', borderRadius: 15, fontSize: 16 } as const;

const styles = StyleSheet.create({
  card: { width: '100%', paddingBottom: 24, borderRadius: 20, overflow: 'hidden', backgroundColor: colors.white },
  waitingPicture: { backgroundColor: colors.skyBase },
  content: { gap: 10, paddingTop: 24, paddingHorizontal: theme.padding },
  message: { marginHorizontal: 2 * theme.margin, marginBottom: 10 },
});
