import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { Spacer } from '../Spacer';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

export interface StatusTagProps {
  label?: string;
  icon?: ReactNode;
  backgroundColor?: string;
  fontColor?: string;
  fontFamily?: string;
  fontSize?: string;
  padding?: string;
  margin?: string;
  borderRadius?: string;
}

export function StatusTag({
  label,
  icon,
  backgroundColor = theme.colors.curavoHighlight,
  fontColor = theme.colors.curavoDarkTeal,
  fontFamily = Fonts.OpenSansSemiBold600,
  fontSize = '12px',
  padding = '4px',
  margin = '0',
  borderRadius = '4px',
}: StatusTagProps) {
  return (
    <StyledStatusTag $color={backgroundColor} $padding={padding} $margin={margin} $borderRadius={borderRadius}>
      {icon ? <Spacer marginRight="8px">{icon}</Spacer> : null}
      <CustomText
        value={label}
        fontSize={fontSize}
        fontFamily={fontFamily}
        fontColor={fontColor}
        style={{ flexShrink: 1 }}
      />
    </StyledStatusTag>
  );
}

const StyledStatusTag = styled.View<{ $color: string; $padding: string; $margin: string; $borderRadius: string }>`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  padding: ${({ $padding }) => $padding};
  margin: ${({ $margin }) => $margin};
  border-radius: ${({ $borderRadius }) => $borderRadius};
  background-color: ${({ $color }) => $color};
`;
