import { useNavigation } from '@react-navigation/native';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BackArrowIcon, ModalCloseIcon } from '../../icons/kitIcons';

const { colors } = theme;

interface ModalHeadingProps {
  heading?: string;
  /** In place of a heading. */
  renderHeaderComponent?: () => ReactNode;
  /** Without it the arrow and the cross go back. */
  onCloseButtonPress?: () => void;
  hideCloseButton?: boolean;
  showBackArrowButton?: boolean;
  fontFamily?: string;
  textSize?: number;
  hasBackgroundColor?: boolean;
  minheight?: number;
}

/** The top row of a sheet. */
export function ModalHeading({
  heading,
  renderHeaderComponent,
  onCloseButtonPress,
  hideCloseButton = false,
  showBackArrowButton = false,
  fontFamily = Fonts.OpenSansExtraBold800,
  textSize = 24,
  hasBackgroundColor = false,
  minheight,
}: ModalHeadingProps) {
  const navigation = useNavigation();
  const close = onCloseButtonPress ?? navigation.goBack;
  return (
    <View style={[styles.row, { minHeight: minheight || 65 }, hasBackgroundColor && styles.ground]}>
      {showBackArrowButton && (
        <Pressable accessibilityRole="button" accessibilityLabel="Back" onPress={() => close()} style={styles.back}>
          <BackArrowIcon fill={colors.greyLight} />
        </Pressable>
      )}
      <View style={[styles.title, hideCloseButton && styles.wideTitle]}>
        {heading ? (
          <CustomText
            value={heading}
            accessibilityRole="header"
            fontFamily={fontFamily}
            fontSize={textSize}
            fontColor={colors.charcoalDark}
            textTransform="uppercase"
          />
        ) : (
          renderHeaderComponent?.()
        )}
      </View>
      {!hideCloseButton && (
        <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={() => close()} style={styles.close}>
          <TouchRoom />
          <ModalCloseIcon color={colors.charcoalbase} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ground: { backgroundColor: colors.white },
  back: { width: 50, height: 50, paddingLeft: theme.margin, justifyContent: 'center' },
  title: { flex: 1, paddingLeft: 15, paddingVertical: 8 },
  wideTitle: { paddingRight: 15 },
  close: { width: 40, height: 50, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 15 },
});
