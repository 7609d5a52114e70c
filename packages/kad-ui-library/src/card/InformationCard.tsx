import { Fragment, type ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { Spacer } from '../Spacer';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { ProfileAvatar, type ProfileAvatarProps } from './ProfileAvatar';

const { colors } = theme;

interface InformationItem {
  title?: string;
  body?: string;
  customElement?: ReactNode;
  isFullRow?: boolean;
  justifyContent?: 'flex-start' | 'center' | 'flex-end' | 'space-between';
}

interface EditButtonProps {
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  title?: string;
  icon?: ReactNode;
  color?: string;
  backgroundColor?: string;
}

interface HeaderProps {
  title?: string;
  subtitle?: string;
  customSubtitleComponent?: ReactNode;
  profileAvatar?: ProfileAvatarProps;
  buttonConfig?: EditButtonProps;
}

export interface InformationCardProps extends HeaderProps {
  hasBorder?: boolean;
  sections?: { items?: InformationItem[]; hasBottomDivider?: boolean }[];
  children?: ReactNode;
}

export function InformationCard({ hasBorder = false, sections = [], children, ...header }: InformationCardProps) {
  return (
    <StyledInformationCard $hasBorder={hasBorder}>
      <InformationCardHeader {...header} />
      <StyledDivider $top={0} />
      {sections.map(({ items = [], hasBottomDivider }, place) => (
        <Fragment key={place}>
          <InformationCardSection items={items} />
          {hasBottomDivider && <StyledDivider $top={16} />}
          {!hasBottomDivider && place < sections.length - 1 && <Spacer marginTop="16px" />}
        </Fragment>
      ))}
      {children}
    </StyledInformationCard>
  );
}

function InformationCardHeader({ title, subtitle, customSubtitleComponent, profileAvatar, buttonConfig }: HeaderProps) {
  return (
    <StyledHeader>
      <ProfileAvatar {...profileAvatar} />
      <Spacer marginRight={`${theme.margin}px`} />
      <StyledHeaderTexts>
        <CustomText
          value={title}
          fontSize="16px"
          lineHeight="20px"
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.charcoalbase}
        />
        {subtitle ? (
          <CustomText value={subtitle} fontSize="14px" lineHeight="18px" fontColor={colors.greyLighter} />
        ) : null}
        {customSubtitleComponent}
      </StyledHeaderTexts>
      {buttonConfig && <InformationCardEditButton {...buttonConfig} />}
    </StyledHeader>
  );
}

function InformationCardEditButton({
  onPress,
  accessibilityLabel,
  testID,
  title,
  icon,
  color = colors.curavoTeal,
  backgroundColor = colors.curavoTealTint,
}: EditButtonProps) {
  return (
    <StyledEditButton
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel || title || 'Edit'}
      testID={testID}
      hitSlop={4}
      onPress={onPress}
      $color={backgroundColor}
    >
      {icon}
      {title ? <CustomText value="Edit" fontSize="11px" fontFamily={Fonts.OpenSansBold700} fontColor={color} /> : null}
    </StyledEditButton>
  );
}

function InformationCardSection({ items }: { items: InformationItem[] }) {
  return (
    <StyledSection>
      {items.map(({ title, body, customElement, isFullRow, justifyContent = 'flex-start' }, place) => (
        <StyledItem key={place} $width={isFullRow ? '100%' : '48%'} $justify={justifyContent}>
          {title ? (
            <CustomText
              value={title}
              fontSize="12px"
              lineHeight="20px"
              fontFamily={Fonts.OpenSansSemiBold600}
              fontColor={colors.greyLighter}
            />
          ) : null}
          {body ? <CustomText value={body} fontSize="14px" lineHeight="18px" fontColor={colors.charcoalbase} /> : null}
          {customElement}
        </StyledItem>
      ))}
    </StyledSection>
  );
}

const StyledInformationCard = styled.View<{ $hasBorder: boolean }>`
  padding: 16px;
  border-radius: 15px;
  background-color: ${colors.coreWhite};
  ${({ $hasBorder }) => ($hasBorder ? `border: 1px solid ${colors.greyLightest};` : '')}
`;

const StyledHeader = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: 8px;
`;

const StyledHeaderTexts = styled.View`
  flex: 1;
  min-width: 0;
`;

const StyledEditButton = styled(TouchableOpacity)<{ $color: string }>`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 8px;
  margin-left: 8px;
  padding: 12px;
  border-radius: 12px;
  background-color: ${({ $color }) => $color};
`;

const StyledDivider = styled.View<{ $top: number }>`
  height: 1px;
  margin: ${({ $top }) => $top}px 0 16px;
  background-color: ${colors.skyLight};
`;

const StyledSection = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: space-between;
  row-gap: 8px;
`;

const StyledItem = styled.View<{ $width: string; $justify: string }>`
  width: ${({ $width }) => $width};
  justify-content: ${({ $justify }) => $justify};
`;
