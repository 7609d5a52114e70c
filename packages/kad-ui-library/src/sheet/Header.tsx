import { TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { Close } from '../icons/form';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

const { colors } = theme;

export interface HeaderProps {
  title?: string;
  fontSize?: string;
  handleCloseButton?: () => void;
  isCloseButtonVisible?: boolean;
  displayDivider?: boolean;
}

export function Header({
  title,
  fontSize = '18px',
  handleCloseButton,
  isCloseButtonVisible = true,
  displayDivider = true,
}: HeaderProps) {
  return (
    <StyledConsentHeader>
      <StyledDragToCloseIndicatorContainer>
        <StyledDragToCloseIndicator />
      </StyledDragToCloseIndicatorContainer>
      <StyledHeaderContainer>
        <StyledTitleContainer>
          <CustomText
            value={title}
            accessibilityRole="header"
            fontSize={fontSize}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={colors.charcoalBaseBlack}
            textTransform="uppercase"
          />
        </StyledTitleContainer>
        {isCloseButtonVisible && (
          <StyledCloseButton
            accessibilityRole="button"
            accessibilityLabel={`Close ${title ?? ''}`.trim()}
            testID="header-close-button"
            onPress={handleCloseButton}
          >
            <Close />
          </StyledCloseButton>
        )}
      </StyledHeaderContainer>
      {displayDivider && <StyledDivider />}
    </StyledConsentHeader>
  );
}

const StyledConsentHeader = styled.View`
  padding: 0 16px;
  border-top-left-radius: 30px;
  border-top-right-radius: 30px;
  background-color: ${colors.coreWhite};
  user-select: none;
`;

const StyledDragToCloseIndicatorContainer = styled.View`
  width: 100%;
  align-items: center;
`;

const StyledDragToCloseIndicator = styled.View`
  width: 24px;
  height: 3px;
  margin: 6px 0 18px;
  border-radius: 10px;
  background-color: ${colors.skyBaseGrey};
`;

const StyledHeaderContainer = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  margin-bottom: 24px;
`;

const StyledTitleContainer = styled.View`
  flex: 1;
`;

const StyledCloseButton = styled(TouchableOpacity)`
  padding: 12px;
  margin: -12px;
`;

const StyledDivider = styled.View`
  width: 100%;
  height: 1px;
  background-color: ${colors.skyBaseGrey};
`;
