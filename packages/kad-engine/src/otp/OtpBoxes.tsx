import { CustomText, theme } from 'kad-ui-library';
import { type RefObject, useState } from 'react';
import { Platform, type TextInput } from 'react-native';
import styled from 'styled-components/native';
import { generateTestId } from '../core/testIds';

interface OtpBoxesProps {
  ref: RefObject<TextInput | null>;
  code: string;
  length: number;
  errorMessage: string;
  errorTestID?: string;
  autoFocus: boolean;
  onChange: (text: string) => void;
  onPress: () => void;
}

/** One field takes presses and the whole code, so that pasting and the keyboard's offer work; the boxes only show it. */
export function OtpBoxes(props: OtpBoxesProps) {
  const { ref, code, length, errorMessage, errorTestID, autoFocus, onChange, onPress } = props;
  const [isFocused, setIsFocused] = useState(autoFocus);
  return (
    <StyledEntry>
      <StyledField
        ref={ref}
        value={code}
        onChangeText={onChange}
        onPressIn={onPress}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        maxLength={length}
        autoFocus={autoFocus}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        caretHidden
        testID={generateTestId('otp-boxone-txtbx')}
        accessibilityLabel={errorMessage || 'One Time Pin'}
      />
      <StyledBoxes pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants">
        {Array.from({ length }, (_, index) => (
          <StyledInputBlock key={index} $hasError={errorMessage !== ''}>
            {isFocused && index === code.length ? <StyledCaret /> : null}
            <CustomText value={code[index]} fontSize="15px" fontColor={theme.colors.greyLight} />
          </StyledInputBlock>
        ))}
      </StyledBoxes>
      {errorMessage ? (
        <StyledError>
          <CustomText
            value={errorMessage}
            testID={errorTestID}
            fontSize="14px"
            fontColor={theme.colors.errorBase}
            textAlign="center"
          />
        </StyledError>
      ) : null}
    </StyledEntry>
  );
}

const StyledEntry = styled.View`
  width: 100%;
  height: 50px;
  margin-bottom: 48px;
`;

const StyledField = styled.TextInput`
  width: 100%;
  height: 100%;
  color: transparent;
  ${Platform.OS === 'web' ? 'outline-style: none;' : ''}
`;

const StyledBoxes = styled.View`
  position: absolute;
  inset: 0;
  flex-direction: row;
  justify-content: space-evenly;
  background-color: ${theme.colors.coreWhite};
`;

const StyledInputBlock = styled.View<{ $hasError: boolean }>`
  width: 60px;
  height: 49px;
  align-items: center;
  justify-content: center;
  border-width: 1px;
  border-radius: 15px;
  border-color: ${({ $hasError }) => ($hasError ? theme.colors.errorBase : theme.colors.greyLight)};
`;

const StyledCaret = styled.View`
  width: 2px;
  height: 20px;
  background-color: ${theme.colors.brindleTeal};
`;

const StyledError = styled.View`
  position: absolute;
  top: 54px;
  left: -24px;
  right: -24px;
`;
