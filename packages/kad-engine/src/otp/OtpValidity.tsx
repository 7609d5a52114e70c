import { CustomText, Fonts, theme } from 'kad-ui-library';
import styled from 'styled-components/native';
import { clockText, toTimeString } from '../text/wording';

const EXPIRED = 'Your OTP has expired.';
const EXPIRES_IN = 'Your OTP Expires In';

/** What a screen reader says of the time that is left. */
export const validityText = (seconds: number) => (seconds > 0 ? `${EXPIRES_IN} ${toTimeString(seconds)}` : EXPIRED);

export function OtpValidity({ seconds, testID }: { seconds: number; testID?: string }) {
  const isValid = seconds > 0;
  return (
    <StyledBanner accessible accessibilityRole="timer" accessibilityLabel={validityText(seconds)}>
      <CustomText value={isValid ? EXPIRES_IN : EXPIRED} testID={testID} fontColor={theme.colors.brindleTeal} />
      {isValid ? (
        <StyledTime>
          <CustomText
            value={clockText(seconds)}
            fontFamily={Fonts.OpenSansSemiBold600}
            fontColor={theme.colors.brindleTeal}
            style={{ fontVariant: ['tabular-nums'] }}
          />
        </StyledTime>
      ) : null}
    </StyledBanner>
  );
}

const StyledBanner = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  height: 32px;
  margin: 16px 0 44px;
  padding: 0 12px;
  border-radius: 4px;
  background-color: ${theme.colors.brindleLight};
`;

const StyledTime = styled.View`
  margin-left: 3px;
`;
