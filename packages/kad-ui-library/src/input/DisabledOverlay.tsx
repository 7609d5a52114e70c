import styled from 'styled-components/native';
import { getDisabledOverlayCornersCss } from '../corners';
import { theme } from '../theme';

interface DisabledOverlayProps {
  /** Inside the border, with a white line between them. */
  isPadded?: boolean;
  borderRadius?: string;
  squareLeft?: boolean;
  squareRight?: boolean;
  testID?: string;
}

/** Greys the part of a field that is locked. */
export function DisabledOverlay({ isPadded = false, testID, ...shape }: DisabledOverlayProps) {
  const inset = isPadded ? 4 : 0;
  return (
    <StyledDisabledOverlay
      testID={testID}
      pointerEvents="none"
      $inset={inset}
      $corners={getDisabledOverlayCornersCss({
        ...shape,
        showPaddedBorder: isPadded,
        insetPadding: inset,
        paddedDefaultRadius: theme.borderRadius,
      })}
    />
  );
}

const StyledDisabledOverlay = styled.View<{ $inset: number; $corners: string }>`
  position: absolute;
  inset: ${({ $inset }) => $inset}px;
  background-color: ${theme.colors.skyLight};
  ${({ $corners }) => $corners}
`;
