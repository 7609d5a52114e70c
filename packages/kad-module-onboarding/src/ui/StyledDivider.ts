import styled from 'styled-components/native';

interface DividerProps {
  color?: string;
  marginTop?: string;
  marginBottom?: string;
}

export const StyledDivider = styled.View<DividerProps>`
  width: 100%;
  height: 0.6px;
  background-color: ${({ color = '#DFE3E8' }) => color};
  ${({ marginTop }) => marginTop && `margin-top: ${marginTop};`}
  ${({ marginBottom }) => marginBottom && `margin-bottom: ${marginBottom};`}
`;
