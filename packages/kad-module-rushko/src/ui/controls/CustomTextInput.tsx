import {
  getOpenSansFontFamilyForWeight,
  TextInput,
  type TextInputHandle,
  type TextInputProps,
  theme,
} from 'kad-ui-library';
import type { Ref, RefObject } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { AlertBaseIcon, Tick } from '../../icons/signs';

interface CustomTextInputProps extends Omit<TextInputProps, 'ref' | 'error' | 'autoFocus'> {
  hasError?: boolean;
  errorText?: string;
  /** Under the label. */
  paddingBottom?: number;
  inputRef?: Ref<TextInputHandle>;
  /** Scrolled to its end by the return key. */
  scrollViewRef?: RefObject<ScrollView | null>;
}

/** The design system's text field in the measures of the shopping pages. The caller validates. */
export function CustomTextInput({
  hasError,
  errorText,
  isTouched,
  isValidated,
  paddingBottom = 10,
  inputRef,
  scrollViewRef,
  ...props
}: CustomTextInputProps) {
  const { label, multiline, paddingLeft, fontFamily, fontWeight, rightComponent } = props;
  // Lines that scroll would slide over the label from a padding.
  const belowLabel = multiline ? { marginTop: 12 + paddingBottom, paddingTop: 0 } : { paddingTop: 12 + paddingBottom };
  const needsAttention = isTouched && !isValidated;
  return (
    <TextInput
      height={48}
      marginBottom={0}
      textAlign="center"
      keyboardType="numeric"
      submitBehavior="blurAndSubmit"
      onSubmitEditing={() => scrollViewRef?.current?.scrollToEnd({ animated: true })}
      borderColor={needsAttention ? 'orange' : undefined}
      {...props}
      ref={inputRef}
      isTouched={hasError}
      error={errorText}
      hideAlertIcon
      rightComponent={
        <>
          {needsAttention && (
            <View style={styles.alert}>
              <AlertBaseIcon />
            </View>
          )}
          {isValidated && <Tick color={theme.colors.positiveBase} />}
          {rightComponent}
        </>
      }
      fontFamily={fontFamily || getOpenSansFontFamilyForWeight(fontWeight, 'Arial')}
      restingLabelTop={12}
      textStyle={[styles.text, { paddingHorizontal: paddingLeft }, !!label && belowLabel]}
      errorStyle={styles.error}
    />
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 0, paddingTop: 5, paddingBottom: 5 },
  alert: { marginRight: 14 },
  error: { marginTop: 4, marginLeft: 16, fontSize: 11, lineHeight: 15 },
});
