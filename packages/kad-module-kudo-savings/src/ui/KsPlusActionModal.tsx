/*
 * Shows a centred card over a dimmed backdrop, with an icon, a title, an optional message and one
 * or two buttons. It keeps no state: neither button hides the card by itself, so the caller's
 * handlers have to turn `visible` false. The backdrop has no press handler, so a touch beside the
 * card does not close it.
 */
import { generateTestId } from 'kad-engine';
import { Button, CustomText, Fonts, ModalLayer, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const { colors } = theme;

interface KsPlusActionModalProps {
  visible: boolean;
  icon: ReactNode;
  title: string;
  /**
   * An empty string counts as no message, which also saves the margin above it.
   */
  message?: string;
  primaryActionText: string;
  /**
   * Goes to `generateTestId` as it is, without `testIdPrefix`, so it has to be distinct by itself.
   */
  primaryActionTestId: string;
  onPrimaryAction: () => void;
  /**
   * Decides the layout as well as the second button. With it the card has 16 of padding at the
   * bottom; without it the padding is 28 and the primary button gets a fixed height of 66.
   */
  secondaryActionText?: string;
  /**
   * When left out, the id comes from the prefix: 'stop-plan' gives 'stop-plan-secondary-btn'. It
   * matters only together with `secondaryActionText`.
   */
  secondaryActionTestId?: string;
  /** For the system's "back", and the second button. */
  onClose: () => void;
  testIdPrefix: string;
}

export function KsPlusActionModal(props: KsPlusActionModalProps) {
  const { title, message, secondaryActionText, onClose, testIdPrefix } = props;
  // Ids for the card's own parts: with the prefix 'stop-plan', the part 'title' passes
  // 'stop-plan-title' to `generateTestId`.
  const idOf = (part: string) => generateTestId(`${testIdPrefix}-${part}`);
  return (
    <ModalLayer
      fades
      transparent
      visible={props.visible}
      onRequestClose={onClose}
      aria-label={title}
      testID={idOf('modal')}
    >
      <View style={styles.backdrop} testID={idOf('backdrop')}>
        <View style={[styles.card, { paddingBottom: secondaryActionText ? 16 : 28 }]}>
          <View style={styles.icon}>{props.icon}</View>
          <CustomText
            value={title}
            accessibilityRole="header"
            fontSize={18}
            lineHeight={24}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={colors.charcoalbase}
            textAlign="center"
            testID={idOf('title')}
          />
          {message ? (
            <CustomText
              value={message}
              fontSize={16}
              lineHeight={22}
              fontColor={colors.charcoalbase}
              textAlign="center"
              style={styles.message}
              testID={idOf('message')}
            />
          ) : null}
          <Button
            variant="primary"
            title={props.primaryActionText}
            onPress={() => props.onPrimaryAction()}
            style={[styles.primary, !secondaryActionText && styles.onlyButton]}
            testID={generateTestId(props.primaryActionTestId)}
          />
          {secondaryActionText ? (
            <Button
              variant="primary"
              negative
              title={secondaryActionText}
              onPress={() => onClose()}
              testID={generateTestId(props.secondaryActionTestId ?? `${testIdPrefix}-secondary-btn`)}
            />
          ) : null}
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', paddingLeft: 17, paddingRight: 20, backgroundColor: colors.black80 },
  card: { paddingTop: 24, paddingHorizontal: 18, borderRadius: 20, backgroundColor: colors.white },
  icon: { height: 56, alignItems: 'center', justifyContent: 'center', marginBottom: 16 },
  message: { marginTop: 18 },
  primary: { marginTop: 18 },
  onlyButton: { height: 66 },
});
