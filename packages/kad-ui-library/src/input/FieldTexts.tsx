import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Fonts } from '../fonts';
import { CustomText, type CustomTextProps } from '../text/CustomText';
import { theme } from '../theme';

const { colors } = theme;

interface FieldLabelProps extends Pick<CustomTextProps, 'value' | 'testID' | 'textAlign' | 'fontSize' | 'fontFamily'> {
  /** The field is focused or filled. */
  isRaised: boolean;
  restingTop?: number;
  isEditable: boolean;
  hasError: boolean;
  paddingLeft?: number;
}

/** Sits in the field like a placeholder, and moves up when the field is focused or filled. */
export function FieldLabel({
  isRaised,
  restingTop = 16,
  isEditable,
  hasError,
  paddingLeft,
  textAlign = 'center',
  fontSize = isRaised ? 12 : 14,
  fontFamily = isRaised ? Fonts.OpenSansRegular400 : Fonts.OpenSansSemiBold600,
  ...text
}: FieldLabelProps) {
  return (
    <View
      aria-hidden
      pointerEvents="none"
      style={[styles.label, { top: isRaised ? 7 : restingTop, paddingHorizontal: paddingLeft }]}
    >
      <CustomText
        {...text}
        numberOfLines={1}
        textAlign={textAlign}
        fontSize={fontSize}
        fontFamily={fontFamily}
        fontColor={labelColor({ isEditable, hasError, isRaised })}
      />
    </View>
  );
}

function labelColor({ isEditable, hasError, isRaised }: Pick<FieldLabelProps, 'isEditable' | 'hasError' | 'isRaised'>) {
  if (!isEditable) return colors.greyLightest;
  if (hasError) return colors.errorBase;
  return isRaised ? colors.greyLight : colors.greyLighter;
}

interface FieldPlaceholderProps
  extends Pick<CustomTextProps, 'value' | 'textAlign' | 'fontSize' | 'fontFamily' | 'fontColor'> {
  hasLabel: boolean;
  multiline: boolean;
  left: number;
  testID: (part: string) => string;
}

/** Stands exactly where the first typed letter will. */
export function FieldPlaceholder({ hasLabel, multiline, left, testID, ...text }: FieldPlaceholderProps) {
  const place: ViewStyle = multiline
    ? { top: hasLabel ? 10 : 16, paddingTop: hasLabel ? 13 : 0 }
    : { top: hasLabel ? 10 : 0, paddingTop: hasLabel ? 5 : 0, justifyContent: 'center' };
  return (
    <View
      aria-hidden
      pointerEvents="none"
      testID={testID('placeholder-container')}
      style={[styles.placeholder, { left }, place]}
    >
      <CustomText {...text} numberOfLines={multiline ? undefined : 1} testID={testID('placeholder')} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', width: '100%' },
  placeholder: { position: 'absolute', right: 0, bottom: 0 },
});
