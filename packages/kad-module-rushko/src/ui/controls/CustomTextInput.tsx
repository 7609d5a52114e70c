import {
  CustomText,
  Fonts,
  focusRing,
  getOpenSansFontFamilyForWeight,
  isOpenSansFontFamily,
  theme,
} from 'kad-ui-library';
import { type ReactNode, type RefObject, useRef, useState } from 'react';
import {
  type DimensionValue,
  Pressable,
  type ScrollView,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native';
import { AlertBaseIcon, Tick } from '../../icons/signs';

const { colors } = theme;

type FieldProps = 'keyboardType' | 'returnKeyType' | 'maxLength' | 'multiline' | 'defaultValue' | 'accessibilityLabel';

interface CustomTextInputProps
  extends Pick<TextInputProps, FieldProps | 'autoCapitalize' | 'autoComplete' | 'secureTextEntry'> {
  textInputValue?: string;
  handleOnChange: (text: string) => void;
  handleOnBlur?: () => void;
  handleIsTextInputFocused?: () => void;
  label?: string;
  placeholder?: string;
  /** Colours the label too. */
  placeholderTextColor?: string;
  hasError?: boolean;
  errorText?: string;
  isValidated?: boolean;
  /** The customer has left the field at least once. */
  isTouched?: boolean;
  isEditable?: boolean;
  /** Starts with the label raised. To open the keyboard, focus `inputRef`. */
  autoFocus?: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  marginTop?: number;
  marginBottom?: number;
  textAlign?: 'left' | 'center' | 'right';
  fontSize?: number;
  fontColor?: string;
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  paddingLeft?: number;
  /** Under the label. */
  paddingBottom?: number;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  testID?: string;
  inputRef?: RefObject<TextInput | null>;
  /** Scrolled to its end by the return key. */
  scrollViewRef?: RefObject<ScrollView | null>;
}

/** A bordered field whose label rises while it is in use. The caller validates. */
export function CustomTextInput(props: CustomTextInputProps) {
  const { label, hasError, errorText, isValidated, isTouched, isEditable = true, multiline, paddingLeft } = props;
  const { textAlign = 'center', placeholderTextColor, inputRef, scrollViewRef, testID } = props;
  const ownField = useRef<TextInput>(null);
  const field = inputRef ?? ownField;
  const [isFocused, setIsFocused] = useState<boolean>();
  const isLabelRaised = (isFocused ?? props.autoFocus) || !!props.textInputValue;
  const needsAttention = isTouched && !isValidated;

  return (
    <>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => field.current?.focus()}
        style={[
          styles.box,
          { width: props.width || 288, height: props.height || 48 },
          { marginTop: props.marginTop, marginBottom: props.marginBottom },
          needsAttention && styles.boxNeedingAttention,
          hasError && styles.boxWithError,
          !isEditable && styles.readOnlyBox,
          isFocused && focusRing,
        ]}
      >
        {props.leftComponent}
        <View style={styles.column}>
          {!!label && (
            <CustomText
              aria-hidden
              value={label}
              numberOfLines={1}
              textAlign={textAlign}
              style={[
                styles.label,
                isLabelRaised ? styles.raisedLabel : styles.restingLabel,
                { paddingHorizontal: paddingLeft },
                !!placeholderTextColor && { color: placeholderTextColor },
                hasError && styles.labelWithError,
              ]}
            />
          )}
          <TextInput
            ref={field}
            testID={testID && `${testID}-input`}
            accessibilityLabel={props.accessibilityLabel || label || props.placeholder}
            value={props.textInputValue}
            defaultValue={props.defaultValue}
            placeholder={isLabelRaised || !label ? props.placeholder : ''}
            placeholderTextColor={placeholderTextColor || colors.greyLighter}
            editable={isEditable}
            keyboardType={props.keyboardType ?? 'numeric'}
            returnKeyType={props.returnKeyType ?? 'done'}
            autoCapitalize={props.autoCapitalize}
            autoComplete={props.autoComplete}
            secureTextEntry={props.secureTextEntry}
            maxLength={props.maxLength}
            multiline={multiline}
            submitBehavior="blurAndSubmit"
            onChangeText={(text) => props.handleOnChange(text)}
            onFocus={() => {
              props.handleIsTextInputFocused?.();
              setIsFocused(true);
            }}
            onBlur={() => {
              props.handleOnBlur?.();
              setIsFocused(false);
            }}
            onSubmitEditing={() => scrollViewRef?.current?.scrollToEnd({ animated: true })}
            style={[
              styles.field,
              textFace(props),
              { textAlign, paddingHorizontal: paddingLeft, textAlignVertical: multiline ? 'top' : 'center' },
              !!label && { paddingTop: 12 + (props.paddingBottom ?? 10) },
            ]}
          />
        </View>
        {needsAttention && (
          <View style={styles.alert}>
            <AlertBaseIcon />
          </View>
        )}
        {isValidated && <Tick color={colors.positiveBaseGreen} />}
        {props.rightComponent}
      </Pressable>
      {!!errorText && <CustomText value={errorText} accessibilityRole="alert" style={styles.error} />}
    </>
  );
}

/** An Open Sans face has its weight built in; a second weight on top would make Android fall back to its own font. */
function textFace({ fontFamily, fontWeight, fontSize, fontColor }: CustomTextInputProps): TextStyle {
  return {
    fontFamily: fontFamily || getOpenSansFontFamilyForWeight(fontWeight, 'Arial'),
    fontWeight: fontFamily && !isOpenSansFontFamily(fontFamily) ? fontWeight : undefined,
    fontSize: fontSize || 14,
    color: fontColor || 'black',
  };
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 15, borderColor: colors.secondary },
  boxNeedingAttention: { borderColor: 'orange' },
  boxWithError: { borderColor: colors.errorBase },
  readOnlyBox: { backgroundColor: colors.skyLightGray },
  column: { flex: 1, alignSelf: 'stretch' },
  label: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  raisedLabel: { top: 7, fontSize: 12, color: colors.greyLight },
  restingLabel: { top: 12, fontSize: 14, fontFamily: Fonts.OpenSansSemiBold600, color: colors.greyLighter },
  labelWithError: { color: colors.errorBase },
  // The box wears the focus ring.
  field: { flex: 1, minHeight: 0, paddingTop: 5, paddingBottom: 5, outlineStyle: 'solid', outlineWidth: 0 },
  alert: { marginRight: 14 },
  error: { marginTop: 4, marginLeft: 16, fontSize: 11, lineHeight: 15, color: colors.errorBase },
});
