import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Platform,
  type TextInputProps as PlatformProps,
  TextInput as PlatformTextInput,
  Pressable,
  View,
} from 'react-native';
import styled from 'styled-components/native';
import { getDisabledOverlayCornersCss } from '../corners';
import { Fonts, getOpenSansFontFamilyForWeight, isOpenSansFontFamily } from '../fonts';
import { AlertBaseIcon, Tick } from '../icons/form';
import { toPixels } from '../length';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

const { colors } = theme;

export interface TextInputHandle {
  focus: () => void;
  blur: () => void;
  clear: () => void;
  isFocused: () => boolean;
}

type TextAlign = 'left' | 'center' | 'right';

export interface TextInputProps
  extends Omit<PlatformProps, 'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'editable' | 'textAlign' | 'style'> {
  ref?: Ref<TextInputHandle>;
  handleOnChange: (text: string) => void;
  handleOnBlur?: () => void;
  handleIsTextInputFocused?: () => void;
  /** The text, when the owner holds it. */
  textInputValue?: string;
  label?: string;
  useFloatingPlaceholder?: boolean;
  isTouched?: boolean;
  isValidated?: boolean;
  error?: string;
  hideValidation?: boolean;
  hideAlertIcon?: boolean;
  hideError?: boolean;
  isEditable?: boolean;
  showPaddedBorder?: boolean;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  width?: string;
  height?: string;
  marginTop?: string;
  marginBottom?: string;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: string;
  borderRadius?: string;
  paddingLeft?: string;
  textAlign?: TextAlign;
  fontSize?: string;
  fontFamily?: string;
  fontWeight?: string | number;
  fontColor?: string;
  placeholderFontFamily?: string;
  placeholderPaddingLeft?: number;
  labelFontSize?: string;
  labelFontFamily?: string;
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
  showPaddedBorder = false,
  leftComponent,
  rightComponent,
  width = '288px',
  height = '56px',
  marginTop,
  marginBottom,
  backgroundColor = 'transparent',
  borderColor = colors.secondary,
  borderWidth = '1px',
  borderRadius,
  paddingLeft,
  textAlign = 'left',
  fontSize = '14px',
  fontFamily,
  fontWeight,
  fontColor = 'black',
  placeholderFontFamily = Fonts.OpenSansSemiBold600,
  placeholderTextColor = colors.greyLighter,
  placeholderPaddingLeft,
  labelFontSize,
  labelFontFamily,
  multiline = false,
  autoFocus = false,
  returnKeyType = 'done',
  textContentType = 'none',
  onTouchStart,
  testID,
  ...platformProps
}: TextInputProps) {
  const input = useRef<PlatformTextInput>(null);
  const [isFocused, setIsFocused] = useState(autoFocus);
  const [ownText, setOwnText] = useOwnText(defaultValue);
  const text = textInputValue ?? ownText;
  const isRaised = isFocused || text !== '';
  const hasError = !hideValidation && isTouched && !isValidated;
  const testId = (part: string) => (testID ? `${testID}-${part}` : part);

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    clear: () => {
      setOwnText('');
      input.current?.clear();
    },
    isFocused: () => input.current?.isFocused() ?? false,
  }));

  const change = (newText: string) => {
    if (textInputValue === undefined) setOwnText(newText);
    handleOnChange(newText);
  };

  const showsPlaceholder =
    Boolean(placeholder) && text === '' && (label ? isFocused : !(isFocused && useFloatingPlaceholder));

  return (
    <StyledControlContainer
      accessible={false}
      testID={testId('parent-container')}
      $width={width}
      $bottom={marginBottom}
    >
      <StyledTextInputContainer
        accessible={false}
        tabIndex={-1}
        testID={testId('container')}
        onPress={() => isEditable && input.current?.focus()}
        $height={height}
        $marginTop={marginTop}
        $marginBottom={marginBottom}
        $color={backgroundColor}
        $borderColor={hasError ? colors.errorBase : borderColor}
        $borderWidth={borderWidth}
        $borderRadius={borderRadius || '15px'}
      >
        {leftComponent}
        <StyledInputContainer accessible={false} onTouchStart={onTouchStart}>
          {!isEditable && (
            <StyledDisabledOverlay
              testID={testId('disabled-overlay')}
              pointerEvents="none"
              $isPadded={showPaddedBorder}
              $corners={getDisabledOverlayCornersCss({
                borderRadius,
                showPaddedBorder,
                squareLeft: Boolean(leftComponent),
                squareRight: Boolean(rightComponent),
                insetPadding: OVERLAY_INSET,
                paddedDefaultRadius: theme.borderRadius,
              })}
            />
          )}
          {label ? (
            <StyledTextInputLabel pointerEvents="none" $top={isRaised ? 7 : 16} $side={paddingLeft || '0px'}>
              <CustomText
                value={label}
                accessible={false}
                aria-hidden
                testID={testId('label')}
                numberOfLines={1}
                textAlign={textAlign}
                fontSize={labelFontSize || (isRaised ? '12px' : '14px')}
                fontFamily={labelFontFamily || (isRaised ? Fonts.OpenSansRegular400 : Fonts.OpenSansSemiBold600)}
                fontColor={labelColor({ isEditable, hasError, isRaised })}
              />
            </StyledTextInputLabel>
          ) : null}
          {showsPlaceholder && (
            <StyledPlaceholderContainer
              pointerEvents="none"
              testID={testId('placeholder-container')}
              $top={placeholderTop(Boolean(label), multiline)}
              $left={placeholderPaddingLeft ?? (multiline ? 10 : (toPixels(paddingLeft) ?? 0))}
              $isMultiline={multiline}
            >
              <CustomText
                value={placeholder}
                accessible={false}
                aria-hidden
                testID={testId('placeholder')}
                numberOfLines={multiline ? undefined : 1}
                textAlign={textAlign}
                fontSize={fontSize}
                fontFamily={placeholderFontFamily}
                fontColor={String(placeholderTextColor)}
              />
            </StyledPlaceholderContainer>
          )}
          <StyledTextInput
            allowFontScaling={false}
            accessibilityLabel={label || placeholder}
            accessibilityValue={{ text: textInputValue }}
            accessibilityState={{ disabled: !isEditable }}
            aria-disabled={!isEditable}
            {...platformProps}
            ref={input}
            testID={testId('input')}
            value={text}
            onChangeText={change}
            onFocus={() => {
              setIsFocused(true);
              handleIsTextInputFocused?.();
            }}
            onBlur={() => {
              setIsFocused(false);
              handleOnBlur?.();
            }}
            onTouchStart={onTouchStart}
            editable={isEditable}
            autoFocus={autoFocus}
            multiline={multiline}
            returnKeyType={returnKeyType}
            textContentType={textContentType}
            placeholder=""
            placeholderTextColor="transparent"
            $hasLabel={Boolean(label)}
            $isMultiline={multiline}
            $paddingLeft={paddingLeft || '0px'}
            $textAlign={textAlign}
            $fontSize={fontSize}
            $color={isEditable ? fontColor : colors.greyLighter}
            $fontFamily={fontFamily || getOpenSansFontFamilyForWeight(fontWeight, Fonts.OpenSansSemiBold600)}
            $fontWeight={fontFamily && !isOpenSansFontFamily(fontFamily) ? fontWeight : undefined}
          />
        </StyledInputContainer>
        {isEditable && hasError && !hideAlertIcon && (
          <StyledIconHolder testID={testId('negative')}>
            <AlertBaseIcon color={colors.errorBase} />
          </StyledIconHolder>
        )}
        {isEditable && !hideValidation && isValidated && (
          <StyledIconHolder testID={testId('positive')}>
            <Tick svgProps={{ width: 24, height: 24 }} pathProps={{ fill: colors.positiveBaseGreen }} />
          </StyledIconHolder>
        )}
        {rightComponent}
      </StyledTextInputContainer>
      {!hideValidation && !hideError && error ? (
        <StyledTextInputError $left={paddingLeft || '0px'} accessibilityLiveRegion="polite">
          <CustomText
            value={error}
            testID={testId('error-label')}
            fontSize="12px"
            fontFamily={Fonts.OpenSansRegular400}
            fontColor={colors.errorBase}
          />
        </StyledTextInputError>
      ) : null}
    </StyledControlContainer>
  );
}

const OVERLAY_INSET = 4;

/** The text that the field keeps itself; a new default starts it afresh. */
function useOwnText(defaultValue = '') {
  const [text, setText] = useState(defaultValue);
  const [startedWith, setStartedWith] = useState(defaultValue);
  if (defaultValue !== startedWith) {
    setStartedWith(defaultValue);
    setText(defaultValue);
  }
  return [text, setText] as const;
}

function labelColor({ isEditable, hasError, isRaised }: Record<'isEditable' | 'hasError' | 'isRaised', boolean>) {
  if (!isEditable) return colors.greyLightest;
  if (hasError) return colors.errorBase;
  return isRaised ? colors.greyLight : colors.greyLighter;
}

function placeholderTop(hasLabel: boolean, isMultiline: boolean) {
  if (hasLabel) return 10;
  return isMultiline ? 16 : 0;
}

interface TextSpace {
  $hasLabel: boolean;
  $isMultiline: boolean;
  $paddingLeft: string;
}

function textPadding({ $hasLabel, $isMultiline, $paddingLeft }: TextSpace) {
  return $isMultiline ? '16px 10px' : `${$hasLabel ? '8px' : '0'} 0 0 ${$paddingLeft}`;
}

const StyledControlContainer = styled(View)<{ $width: string; $bottom?: string }>`
  width: ${({ $width }) => $width};
  margin-bottom: ${({ $bottom }) => $bottom || '16px'};
`;

const StyledTextInputContainer = styled(Pressable)<{
  $height: string;
  $marginTop?: string;
  $marginBottom?: string;
  $color: string;
  $borderColor: string;
  $borderWidth: string;
  $borderRadius: string;
}>`
  flex-direction: row;
  align-items: center;
  height: ${({ $height }) => $height};
  margin-top: ${({ $marginTop }) => $marginTop || '0px'};
  margin-bottom: ${({ $marginBottom }) => $marginBottom || '0px'};
  border: ${({ $borderWidth, $borderColor }) => `${$borderWidth} solid ${$borderColor}`};
  border-radius: ${({ $borderRadius }) => $borderRadius};
  background-color: ${({ $color }) => $color};
`;

const StyledInputContainer = styled(View)`
  flex: 1;
  height: 100%;
`;

const StyledDisabledOverlay = styled(View)<{ $isPadded: boolean; $corners: string }>`
  position: absolute;
  top: ${({ $isPadded }) => ($isPadded ? OVERLAY_INSET : 0)}px;
  right: ${({ $isPadded }) => ($isPadded ? OVERLAY_INSET : 0)}px;
  bottom: ${({ $isPadded }) => ($isPadded ? OVERLAY_INSET : 0)}px;
  left: ${({ $isPadded }) => ($isPadded ? OVERLAY_INSET : 0)}px;
  background-color: ${({ $isPadded }) => ($isPadded ? colors.skyLight : colors.skyLightGray)};
  ${({ $corners }) => $corners}
`;

const StyledTextInputLabel = styled(View)<{ $top: number; $side: string }>`
  position: absolute;
  top: ${({ $top }) => $top}px;
  width: 100%;
  padding: 0 ${({ $side }) => $side};
`;

const StyledPlaceholderContainer = styled(View)<{ $top: number; $left: number; $isMultiline: boolean }>`
  position: absolute;
  top: ${({ $top }) => $top}px;
  right: 0;
  bottom: 0;
  left: ${({ $left }) => $left}px;
  justify-content: ${({ $isMultiline }) => ($isMultiline ? 'flex-start' : 'center')};
`;

const StyledTextInput = styled(PlatformTextInput)<
  TextSpace & {
    $textAlign: TextAlign;
    $fontSize: string;
    $color: string;
    $fontFamily: string;
    $fontWeight?: string | number;
  }
>`
  position: relative;
  flex: 1;
  margin-top: ${({ $hasLabel }) => ($hasLabel ? 7 : 0)}px;
  padding: ${textPadding};
  text-align: ${({ $textAlign }) => $textAlign};
  text-align-vertical: ${({ $isMultiline }) => ($isMultiline ? 'top' : 'center')};
  font-size: ${({ $fontSize }) => $fontSize};
  font-family: ${({ $fontFamily }) => $fontFamily};
  ${({ $fontWeight }) => ($fontWeight ? `font-weight: ${$fontWeight};` : '')}
  color: ${({ $color }) => $color};
  ${Platform.OS === 'web' ? 'outline-style: none;' : ''}
`;

const StyledIconHolder = styled(View)`
  height: 100%;
  justify-content: center;
  margin-right: 14px;
`;

const StyledTextInputError = styled(View)<{ $left: string }>`
  margin: 5px 0 0 ${({ $left }) => $left};
`;
