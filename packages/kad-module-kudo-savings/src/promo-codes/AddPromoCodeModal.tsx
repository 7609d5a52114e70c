import { generateTestId, KadModal } from 'kad-engine';
import { Button, CustomText, Fonts, theme, useKeyboardHeight } from 'kad-ui-library';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import type { PromoCodeErrorContent } from './errors';
import { PromoCodeErrorModal } from './modals';
import type { PromoCodeSuccess } from './usePromoCodeOperation';
import { useValidatePromoCode } from './useValidatePromoCode';

const { colors } = theme;

/** The sheet has slid in by then. */
const FOCUS_DELAY_MS = 400;

interface AddPromoCodeModalProps {
  visible: boolean;
  onClose: () => void;
  /** After the sheet's own validation. */
  onApplySuccess?: (success: PromoCodeSuccess) => void;
  /** Takes the code in place of that validation; its failure comes back as `externalError`. */
  onApplyCode?: (code: string) => Promise<void>;
  externalError?: PromoCodeErrorContent | null;
  onExternalErrorClose?: () => void;
}

export function AddPromoCodeModal(props: AddPromoCodeModalProps) {
  const { visible, onClose, onApplySuccess, onApplyCode, externalError, onExternalErrorClose } = props;
  const validation = useValidatePromoCode();
  const [text, setText] = useState('');
  const input = useRef<TextInput>(null);
  const error = externalError ?? validation.error;
  const isOpen = visible && !error;
  const keyboardHeight = useKeyboardHeight(isOpen);
  const code = text.trim();

  useEffect(() => {
    if (!isOpen) return undefined;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  const close = () => {
    setText('');
    validation.reset();
    onClose();
  };

  const apply = async () => {
    if (!code) return;
    close();
    if (onApplyCode) return onApplyCode(code);
    const success = await validation.validateCode(code);
    if (success) onApplySuccess?.(success);
  };

  const closeError = () => {
    if (!externalError) return validation.reset();
    onExternalErrorClose?.();
    close();
  };

  return (
    <>
      <KadModal
        title="Add Promo Code"
        fontSize={28}
        isModalVisible={isOpen}
        setIsModalShown={close}
        handleCloseButton={close}
        isModalTransparent
        borderTopLeftRadius={30}
        borderTopRightRadius={30}
        avoidsKeyboard={false}
        disableBottomPadding
      >
        <View style={{ paddingBottom: keyboardHeight }} testID={generateTestId('promo-code-modal-content')}>
          <View style={styles.content}>
            <Pressable
              accessible={false}
              tabIndex={-1}
              onPress={() => input.current?.focus()}
              style={[styles.field, error && styles.refused]}
            >
              {text ? <CustomText value="Promo code" fontSize={12} fontColor={colors.greyLighter} /> : null}
              <TextInput
                ref={input}
                value={text}
                onChangeText={setText}
                onSubmitEditing={apply}
                placeholder="Promo code"
                placeholderTextColor={colors.greyLighter}
                autoCapitalize="characters"
                autoCorrect={false}
                returnKeyType="done"
                accessibilityLabel="Promo code input"
                style={styles.input}
                testID={generateTestId('promo-code-input')}
              />
            </Pressable>
            <Button
              variant="primary"
              title="Apply"
              disabled={!code || validation.isLoading}
              onPress={apply}
              marginTop={16}
              testID={generateTestId('promo-apply-btn')}
            />
            <Button
              variant="primary"
              negative
              title="Cancel"
              onPress={close}
              testID={generateTestId('promo-cancel-btn')}
            />
          </View>
        </View>
      </KadModal>
      <PromoCodeErrorModal visible={Boolean(error)} content={error} onClose={closeError} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  field: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.greyLightest,
    borderRadius: 15,
  },
  refused: { borderColor: colors.specialRed },
  input: {
    padding: 0,
    fontSize: 14,
    lineHeight: 18,
    fontFamily: Fonts.OpenSansSemiBold600,
    color: colors.charcoalbase,
    outlineWidth: 0,
  },
});
