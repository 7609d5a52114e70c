import { TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { RightArrowIcon } from '../icons/arrows';
import { MedicineIcon } from '../icons/pharmacy';
import { Spacer } from '../Spacer';
import { getSectionTestID } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { CuravoClaimFooter, type CuravoClaimFooterProps } from './CuravoClaimFooter';
import { OrderOverviewImageList } from './OrderOverviewImageList';
import type { OrderOverviewSectionProps } from './OrderOverviewSection';
import { getImageUrisToShow, getItemLabel } from './orderItems';

const { colors } = theme;

export interface CuravoOrderOverviewSectionProps extends OrderOverviewSectionProps {
  /** Offers to claim from a medical aid, when there is a title, a label and an action. */
  claimConfig?: CuravoClaimFooterProps;
}

/** The medicine of one delivery, in a card. */
export function CuravoOrderOverviewSection({
  imageUris,
  claimConfig,
  testID,
  ...header
}: CuravoOrderOverviewSectionProps) {
  const pictures = getImageUrisToShow(imageUris);
  const canClaim = claimConfig?.title?.trim() && claimConfig.actionLabel?.trim() && claimConfig.onPress;
  return (
    <StyledCard testID={getSectionTestID(testID, 'curavo-order-overview-section')}>
      <CuravoOrderOverviewHeader {...header} testID={testID} />
      {pictures.length > 0 ? (
        <Spacer marginLeft="48px" marginTop="4px" marginBottom="8px">
          <OrderOverviewImageList imageUris={pictures} />
        </Spacer>
      ) : null}
      {canClaim ? <CuravoClaimFooter {...claimConfig} /> : null}
    </StyledCard>
  );
}

function CuravoOrderOverviewHeader({
  subtitle = 'View or edit your medicine',
  numberOfItems,
  onPressHeader,
  testID = 'curavo-order-overview-header',
}: Omit<OrderOverviewSectionProps, 'imageUris'>) {
  return (
    <StyledHeader
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={!onPressHeader}
      testID={testID}
      onPress={() => onPressHeader?.()}
    >
      <StyledIcon>
        <MedicineIcon size={24} />
      </StyledIcon>
      <StyledTexts>
        <CustomText value={subtitle} fontSize="14px" lineHeight="18px" fontColor={colors.greyLighter} />
        <CustomText
          value={getItemLabel(numberOfItems)}
          fontSize="16px"
          lineHeight="20px"
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.charcoalBaseGrey}
        />
      </StyledTexts>
      <StyledArrow>
        <RightArrowIcon color={colors.charcoalbase} />
      </StyledArrow>
    </StyledHeader>
  );
}

const StyledCard = styled.View`
  margin: 0 16px 16px;
  border: 1px solid rgba(0, 162, 137, 0.5);
  border-radius: 15px;
  background-color: ${({ theme }) => theme.colors.coreWhite};
  overflow: hidden;
`;

const StyledHeader = styled(TouchableOpacity)`
  flex-direction: row;
  align-items: center;
`;

const StyledIcon = styled.View`
  width: 48px;
  height: 48px;
  padding: 12px;
`;

const StyledTexts = styled.View`
  flex: 1;
  padding-right: 8px;
`;

const StyledArrow = styled.View`
  width: 32px;
  height: 48px;
  align-items: center;
  justify-content: center;
`;
