import { theme } from 'kad-ui-library';
import styled from 'styled-components/native';

export const ConsentRow = styled.View`
  min-height: 48px;
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

export const rowText = { fontSize: '14px', lineHeight: '20px', fontColor: theme.colors.greyLight };
