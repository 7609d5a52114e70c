import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Close } from '../../icons/signs';
import { StyledDivider } from '../dividers';
import { BottomSheet } from './BottomSheet';

const { colors } = theme;

interface GenericModalWithTitleAndPaddingProps {
  visible?: boolean;
  setVisible?: (visible: boolean) => void;
  title?: string;
  children?: ReactNode;
}

export function GenericModalWithTitleAndPadding({
  visible = false,
  setVisible,
  title,
  children,
}: GenericModalWithTitleAndPaddingProps) {
  const insets = useSafeAreaInsets();
  const close = () => setVisible?.(false);
  return (
    <BottomSheet
      visible={visible}
      label={title}
      onBackdropPress={close}
      onRequestClose={close}
      style={[styles.sheet, { marginTop: insets.top, paddingBottom: insets.bottom }]}
    >
      <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={close} style={styles.close}>
        <TouchRoom />
        <Close color={colors.charcoalDark} />
      </Pressable>
      <View style={styles.content}>
        {!!title && (
          <>
            <CustomText
              value={title}
              accessibilityRole="header"
              fontFamily={Fonts.OpenSansExtraBold800}
              fontSize={24}
              lineHeight={26}
              fontColor={colors.charcoalDark}
              textTransform="uppercase"
              style={styles.title}
            />
            <StyledDivider color={colors.skyDark} marginX={0} marginTop={16} marginBottom={16} />
          </>
        )}
        {children}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  close: {
    position: 'absolute',
    top: 15,
    right: 15,
    zIndex: 1,
    paddingLeft: 10,
    paddingBottom: 10,
    backgroundColor: colors.white,
  },
  content: { flexShrink: 1, margin: 15 },
  // Room for the cross, which floats over this corner.
  title: { paddingRight: 28 },
});
