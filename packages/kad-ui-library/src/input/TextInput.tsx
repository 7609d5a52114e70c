import { type ReactNode, type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import {
  type DimensionValue,
  Platform,
  type TextInputProps as PlatformProps,
  TextInput as PlatformTextInput,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { focusRing } from '../accessibility/focusRing';
import { Fonts, getOpenSansFontFamilyForWeight, isOpenSansFontFamily } from '../fonts';
import { AlertBaseIcon, Tick } from '../icons/form';
import { addPrefix } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { DisabledOverlay } from './DisabledOverlay';
import { FieldLabel, FieldPlaceholder } from './FieldTexts';
import { useOwnText } from './useOwnText';

const { colors } = theme;

export interface TextInputHandle {
  focus: () => void;
  blur: () => void;
  clear: () => void;
  isFocused: () => boolean;
}

export interface TextInputProps
  extends Omit<PlatformProps, 'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'editable' | 'textAlign' | 'style'> {
  ref?: Ref<TextInputHandle>;
  handleOnChange: (text: string) => void;
  handleOnBlur?: () => void;
  handleIsTextInputFocused?: () => void;
  /** The text, when the owner holds it. */
  textInputValue?: string;
  label?: string;
  /** Without a label: the placeholder hides while the field is focused. */
  useFloatingPlaceholder?: boolean;
  isTouched?: boolean;
  isValidated?: boolean;
  error?: string;
  hideValidation?: boolean;
  hideAlertIcon?: boolean;
  hideError?: boolean;
  isEditable?: boolean;
  /** Makes the field a way into another page: it looks the same, but takes a press in place of typing. */
  onPress?: () => void;
  showPaddedBorder?: boolean;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  width?: DimensionValue;
  height?: DimensionValue;
  marginTop?: number;
  marginBottom?: number;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  paddingLeft?: number;
  /** Texts stand at the left without it, and the label in the middle. */
  textAlign?: 'left' | 'center' | 'right';
  fontSize?: number;
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  fontColor?: string;
  placeholderFontFamily?: string;
  placeholderPaddingLeft?: number;
  labelFontSize?: number;
  labelFontFamily?: string;
  /** Where the label lies while the field is empty. */
  restingLabelTop?: number;
  textStyle?: StyleProp<TextStyle>;
  errorStyle?: StyleProp<TextStyle>;
}

export function TextInput({
  ref,
  handleOnChange,
  handleOnBlur,
  handleIsTextInputFocused,
  textInputValue,
  defaultValue,
  label,
  placeholder,
  useFloatingPlaceholder = false,
  isTouched = false,
  isValidated = false,
  error,
  hideValidation = false,
  hideAlertIcon = false,
  hideError = false,
  isEditable = true,
  onPress,
  showPaddedBorder = false,
  leftComponent,
  rightComponent,
  width = 288,
  height = 56,
  marginTop,
  marginBottom,
  backgroundColor,
  borderColor = colors.skyDark,
  borderWidth = 1,
  borderRadius,
  paddingLeft,
  textAlign,
  fontSize = 14,
  fontFamily,
  fontWeight,
  fontColor = 'black',
  placeholderFontFamily = Fonts.OpenSansSemiBold600,
  placeholderTextColor = colors.greyLighter,
  placeholderPaddingLeft,
  labelFontSize,
  labelFontFamily,
  restingLabelTop,
  textStyle,
  errorStyle,
  multiline = false,
  autoFocus = false,
  onTouchStart,
  testID,
  ...platformProps
}: TextInputProps) {
  const input = useRef<PlatformTextInput>(null);
  const [isFocused, setIsFocused] = useState(autoFocus);
  const [ownText, setOwnText] = useOwnText(defaultValue);
  const text = textInputValue ?? ownText;
  const hasLabel = Boolean(label);
  const hasPlaceholder =
    Boolean(placeholder) && !text && (hasLabel ? isFocused : !(isFocused && useFloatingPlaceholder));
  const hasError = !hideValidation && isTouched && !isValidated;
  const message = hideValidation || hideError ? undefined : error;
  const partId = (part: string) => addPrefix(part, testID);
  const messageId = useId();
  // Browsers ignore `accessibilityHint`.
  const errorAttributes = { 'aria-invalid': hasError || Boolean(message), 'aria-describedby': message && messageId };

  // An invisible placeholder, from which a browser's autofill learns what the field is for.
  const autofillHint = Platform.OS === 'web' ? (placeholder ?? label) : undefined;

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    clear: () => {
      setOwnText('');
      input.current?.clear();
    },
    isFocused: () => input.current?.isFocused() ?? false,
  }));

  return (
    <View testID={partId('parent-container')} style={{ width, marginBottom: marginBottom ?? 16 }}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        testID={partId('container')}
        onPress={onPress ?? (() => isEditable && input.current?.focus())}
        style={[
          styles.box,
          isFocused && isEditable && (hasError ? styles.focusedWithError : styles.focused),
          {
            height,
            marginTop,
            marginBottom,
            backgroundColor,
            borderColor: hasError ? colors.errorBase : borderColor,
            borderWidth,
            borderRadius: borderRadius ?? theme.borderRadius,
          },
        ]}
      >
        {leftComponent}
        <View onTouchStart={onTouchStart} style={styles.textArea}>
          {!isEditable && (
            <DisabledOverlay
              testID={partId('disabled-overlay')}
              isPadded={showPaddedBorder}
              borderRadius={borderRadius}
              squareLeft={Boolean(leftComponent)}
              squareRight={Boolean(rightComponent)}
            />
          )}
          {hasLabel && (
            <FieldLabel
              value={label}
              testID={partId('label')}
              isRaised={isFocused || text !== ''}
              restingTop={restingLabelTop}
              isEditable={isEditable}
              hasError={hasError}
              paddingLeft={paddingLeft}
              textAlign={textAlign}
              fontSize={labelFontSize}
              fontFamily={labelFontFamily}
            />
          )}
          {hasPlaceholder && (
            <FieldPlaceholder
              value={placeholder}
              testID={partId}
              hasLabel={hasLabel}
              multiline={multiline}
              left={placeholderPaddingLeft ?? (multiline ? 10 : (paddingLeft ?? 0))}
              textAlign={textAlign}
              fontSize={fontSize}
              fontFamily={placeholderFontFamily}
              fontColor={String(placeholderTextColor)}
            />
          )}
          <PlatformTextInput
            allowFontScaling={false}
            accessibilityLabel={label || placeholder}
            accessibilityHint={message}
            accessibilityValue={{ text: textInputValue }}
            aria-disabled={!isEditable}
            {...errorAttributes}
            returnKeyType="done"
            textContentType="none"
            {...platformProps}
            ref={input}
            placeholder={autofillHint}
            placeholderTextColor="transparent"
            testID={partId('input')}
            value={text}
            onChangeText={(newText) => {
              if (textInputValue === undefined) setOwnText(newText);
              handleOnChange(newText);
            }}
            onFocus={() => {
              setIsFocused(true);
              handleIsTextInputFocused?.();
            }}
            onBlur={() => {
              setIsFocused(false);
              handleOnBlur?.();
            }}
            onPress={onPress}
            editable={isEditable && !onPress}
            autoFocus={autoFocus}
            multiline={multiline}
            style={[
              styles.text,
              multiline ? styles.lines : { paddingHorizontal: paddingLeft, paddingTop: hasLabel ? 8 : 0 },
              {
                marginTop: hasLabel ? 7 : 0,
                textAlign: textAlign ?? 'left',
                fontSize,
                fontFamily: fontFamily || getOpenSansFontFamilyForWeight(fontWeight, Fonts.OpenSansSemiBold600),
                fontWeight: fontFamily && !isOpenSansFontFamily(fontFamily) ? fontWeight : undefined,
                color: isEditable ? fontColor : colors.greyLighter,
              },
              textStyle,
            ]}
          />
        </View>
        {isEditable && hasError && !hideAlertIcon && (
          <View testID={partId('negative')} style={styles.icon}>
            <AlertBaseIcon color={colors.errorBase} />
          </View>
        )}
        {isEditable && !hideValidation && isValidated && (
          <View testID={partId('positive')} style={styles.icon}>
            <Tick svgProps={{ width: 24, height: 24 }} pathProps={{ fill: colors.positiveBase }} />
          </View>
        )}
        {rightComponent}
      </Pressable>
      {/* The live region is always mounted: screen readers announce only what changes inside one. */}
      <View accessibilityLiveRegion="polite" nativeID={messageId}>
        {message ? (
          <CustomText
            value={message}
            testID={partId('error-label')}
            fontSize={12}
            fontColor={colors.errorBase}
            style={[styles.message, { marginLeft: paddingLeft }, errorStyle]}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  focused: { ...focusRing, outlineOffset: -1 },
  focusedWithError: { ...focusRing, outlineOffset: -1, outlineColor: colors.errorBase },
  textArea: { flex: 1, height: '100%' },
  text: {
    flex: 1,
    padding: 0,
    textAlignVertical: 'center',
    // Browsers would otherwise draw the disabled overlay above the text.
    position: 'relative',
  },
  lines: { paddingVertical: 16, paddingHorizontal: 10, textAlignVertical: 'top' },
  icon: { height: '100%', justifyContent: 'center', marginRight: 14 },
  message: { marginTop: 5 },
});
