import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import styled from 'styled-components/native';

interface IntroductoryInfoProps {
  title: string;
  description: string;
  testId: string;
}

export function IntroductoryInfo({ title, description, testId }: IntroductoryInfoProps) {
  return (
    <StyledInfo accessibilityLiveRegion="polite">
      <CustomText
        value={title}
        accessibilityRole="header"
        accessibilityLabel={title}
        testID={generateTestId(testId)}
        fontSize="32px"
        lineHeight="36px"
        letterSpacing="-1px"
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={theme.colors.charcoalDark}
        textAlign="center"
      />
      <CustomText
        value={description}
        accessibilityLabel={description}
        testID={generateTestId(testId)}
        fontSize="16px"
        lineHeight="20px"
        fontColor={theme.colors.greyLight}
        textAlign="center"
      />
    </StyledInfo>
  );
}

const StyledInfo = styled.View`
  gap: 25px;
`;
