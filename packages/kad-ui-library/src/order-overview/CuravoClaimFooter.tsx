import { TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { CuravoShieldShaded } from '../icons/pharmacy';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

const { colors } = theme;

export interface CuravoClaimFooterProps {
  title?: string;
  mainText?: string;
  actionLabel?: string;
  onPress?: () => void;
  /** A claim is under way. */
  pending?: boolean;
}

export function CuravoClaimFooter({ title, mainText, actionLabel, onPress, pending = false }: CuravoClaimFooterProps) {
  const claimText = mainText?.trim();
  return (
    <StyledFooter $pending={pending}>
      <StyledIcon>
        <CuravoShieldShaded size={24} />
      </StyledIcon>
      <StyledTexts>
        <CustomText value={title} fontSize="14px" lineHeight="18px" fontColor={colors.charcoalBaseGrey} />
        {claimText ? (
          <CustomText
            value={claimText}
            fontSize="16px"
            lineHeight="20px"
            fontFamily={Fonts.OpenSansBold700}
            fontColor={colors.charcoalBaseGrey}
          />
        ) : null}
      </StyledTexts>
      <StyledAction
        accessibilityRole="button"
        accessibilityState={{ busy: pending, disabled: pending }}
        activeOpacity={0.8}
        disabled={pending}
        testID="curavo-order-overview-claim-action"
        onPress={() => onPress?.()}
        $pending={pending}
      >
        <CustomText
          value={actionLabel}
          fontSize="14px"
          lineHeight="16px"
          fontFamily={Fonts.OpenSansBold700}
          fontColor={pending ? colors.greyLightest : colors.coreWhite}
          textAlign="center"
        />
      </StyledAction>
    </StyledFooter>
  );
}

interface PendingProps {
  $pending: boolean;
}

const StyledFooter = styled.View<PendingProps>`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  padding: 8px 8px 8px 12px;
  background-color: ${({ $pending, theme }) => ($pending ? theme.colors.skyLighter : theme.colors.curavoHighlight)};
`;

const StyledIcon = styled.View`
  width: 48px;
  height: 48px;
  padding: 12px;
  flex-shrink: 0;
`;

const StyledTexts = styled.View`
  flex: 1;
  padding-right: 8px;
`;

const StyledAction = styled(TouchableOpacity)<PendingProps>`
  height: 40px;
  justify-content: center;
  padding: 12px 16px;
  border-radius: 15px;
  background-color: ${({ $pending, theme }) => ($pending ? theme.colors.skyBase : theme.colors.curavoTeal)};
`;
