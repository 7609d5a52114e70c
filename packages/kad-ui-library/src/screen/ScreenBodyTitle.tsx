import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { toLength } from '../length';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

export interface ScreenBodyTitleProps {
  title?: string;
  icon?: ReactNode;
  testID?: string;
  divider?: boolean;
  fontSize?: string;
  marginLeft?: string;
  lineHeight?: string;
  letterSpacing?: string;
}

export function ScreenBodyTitle({
  title,
  icon,
  testID,
  divider = true,
  fontSize = '28px',
  marginLeft = '24px',
  lineHeight,
  letterSpacing,
}: ScreenBodyTitleProps) {
  return (
    <StyledScreenBodyTitle testID={testID}>
      <StyledTitleRow>
        <View style={{ flexShrink: 1, marginLeft: toLength(marginLeft), marginRight: 16 }}>
          <CustomText
            value={title}
            accessible
            accessibilityRole="header"
            accessibilityLabel={title}
            fontSize={fontSize}
            lineHeight={lineHeight}
            letterSpacing={letterSpacing}
            fontColor={theme.colors.charcoalDark}
            fontFamily={Fonts.OpenSansExtraBold800}
            textTransform="uppercase"
          />
        </View>
        {icon ? <StyledIconContainer>{icon}</StyledIconContainer> : null}
      </StyledTitleRow>
      <StyledDivider testID="divider" $width={divider ? '90%' : '0'} />
    </StyledScreenBodyTitle>
  );
}

const StyledScreenBodyTitle = styled.View`
  margin-top: 16px;
  padding: 0 5px;
  border-top-left-radius: 32px;
  border-top-right-radius: 32px;
  background-color: ${theme.colors.white};
`;

const StyledTitleRow = styled.View`
  flex-direction: row;
`;

const StyledIconContainer = styled.View`
  flex-grow: 1;
  align-items: flex-end;
  justify-content: center;
  margin-right: 20px;
`;

const StyledDivider = styled.View<{ $width: string }>`
  width: ${({ $width }) => $width};
  height: 0.6px;
  margin: 16px 0 0 5%;
  background-color: ${theme.colors.secondary};
`;
