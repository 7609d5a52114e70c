import styled from 'styled-components/native';

export const StyledScreenWrapper = styled.View<{ color?: string }>`
  flex: 1;
  background-color: ${({ color = '#FFFFFF' }) => color};
`;
