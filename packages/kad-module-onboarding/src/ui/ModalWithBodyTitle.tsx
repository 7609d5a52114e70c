// No screen uses this yet.

import { ModalLayer, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Close } from '../icons/signs';
import { StyledDivider } from './StyledDivider';
import { Title } from './Title';

interface ModalWithBodyTitleProps {
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
  title?: string;
  children: ReactNode;
}

/** A tall sheet for a longer text. */
export function ModalWithBodyTitle({ visible, setVisible, title, children }: ModalWithBodyTitleProps) {
  const close = () => setVisible(false);
  return (
    <ModalLayer transparent presentationStyle="overFullScreen" visible={visible} onRequestClose={close}>
      <View style={styles.sheet}>
        <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={close} style={styles.close}>
          <Close width={16} color={theme.colors.charcoalDark} />
        </Pressable>
        <ScrollView showsVerticalScrollIndicator={false} style={styles.content}>
          {title ? (
            <>
              <Title value={title} width="90%" fontSize={28} />
              <StyledDivider color={theme.colors.skyDark} marginTop={16} marginBottom={16} />
            </>
          ) : null}
          {children}
        </ScrollView>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    marginTop: '10%',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: theme.colors.white,
  },
  close: {
    position: 'absolute',
    top: 4,
    right: 4,
    zIndex: 1,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.white,
  },
  content: { marginTop: 16, marginHorizontal: 15 },
});
