import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { RightArrowIcon } from '../icons/arrows';
import { BrindleHyperLogo, BrindleLogo } from '../icons/brindleLogos';
import { BagIcon } from '../icons/delivery';
import { Spacer } from '../Spacer';
import { getSectionTestID } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { OrderOverviewImageList } from './OrderOverviewImageList';
import { getImageUrisToShow, getItemLabel } from './orderItems';

const { colors } = theme;

export interface OrderOverviewSectionProps {
  subtitle?: string;
  numberOfItems: number;
  /** The first five are shown. */
  imageUris?: string[];
  onPressHeader?: () => void;
  testID?: string;
}

export function BrindleOrderOverviewSection(props: OrderOverviewSectionProps) {
  return (
    <OrderOverviewSection {...props} brandComponent={<BrindleLogo width={83.165} />} borderColor={colors.brindleTeal} />
  );
}

export function BrindleHyperOrderOverviewSection(props: OrderOverviewSectionProps) {
  return (
    <OrderOverviewSection
      {...props}
      brandComponent={<BrindleHyperLogo width={89.684} />}
      borderColor={colors.brindleHyperGreen}
    />
  );
}

interface BrandedProps extends OrderOverviewSectionProps {
  brandComponent: ReactNode;
  borderColor: string;
}

/** What one delivery holds, in a card. */
function OrderOverviewSection({ imageUris, borderColor, testID, ...header }: BrandedProps) {
  const pictures = getImageUrisToShow(imageUris);
  return (
    <StyledCard testID={getSectionTestID(testID, 'order-overview-section')} $borderColor={borderColor}>
      <OrderOverviewHeader {...header} testID={testID} />
      {pictures.length > 0 ? (
        <Spacer marginLeft="50px" marginTop="4px" marginBottom="8px">
          <OrderOverviewImageList imageUris={pictures} />
        </Spacer>
      ) : null}
    </StyledCard>
  );
}

function OrderOverviewHeader({
  subtitle = 'View or edit your products',
  numberOfItems,
  onPressHeader,
  brandComponent,
  testID = 'order-overview-header',
}: Omit<BrandedProps, 'imageUris' | 'borderColor'>) {
  return (
    <StyledHeader
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={!onPressHeader}
      testID={testID}
      onPress={() => onPressHeader?.()}
    >
      <BagIcon />
      <StyledBrand>
        <StyledTitle>
          {brandComponent}
          <StyledSubtitle>
            <CustomText value={subtitle} fontSize="14px" lineHeight="18px" fontColor={colors.greyLighter} />
          </StyledSubtitle>
        </StyledTitle>
        <CustomText
          value={getItemLabel(numberOfItems)}
          fontSize="14px"
          lineHeight="20px"
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.charcoalDark}
          textAlign="right"
        />
        <StyledArrow>
          <RightArrowIcon color={colors.charcoalbase} />
        </StyledArrow>
      </StyledBrand>
    </StyledHeader>
  );
}

const StyledCard = styled.View<{ $borderColor: string }>`
  margin: 0 16px 16px;
  border: 1px solid ${({ $borderColor }) => $borderColor};
  border-radius: 20px;
  background-color: ${({ theme }) => theme.colors.coreWhite};
  overflow: hidden;
`;

const StyledHeader = styled(TouchableOpacity)`
  flex-direction: row;
  align-items: flex-start;
`;

const StyledBrand = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
`;

const StyledTitle = styled.View`
  flex: 1;
  padding: 5px 8px 0 0;
`;

const StyledSubtitle = styled.View`
  padding: 4px 0 0 2px;
`;

const StyledArrow = styled.View`
  width: 40px;
  height: 48px;
  align-items: center;
  justify-content: center;
`;
