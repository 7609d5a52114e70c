import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { Switch, type SwitchProps } from '../input/Switch';
import { theme } from '../theme';
import { CustomText } from './CustomText';

const { colors } = theme;

const headings = {
  small: { fontSize: '14px', fontFamily: Fonts.OpenSansSemiBold600 },
  medium: { fontSize: '16px', fontFamily: Fonts.OpenSansBold700 },
  large: { fontSize: '18px', fontFamily: Fonts.OpenSansBold700 },
};

export interface SectionTitleProps {
  title?: string;
  subtitle?: string;
  titleSize?: keyof typeof headings;
  rightComponent?: ReactNode;
}

export function SectionTitle({ title, subtitle, titleSize = 'medium', rightComponent }: SectionTitleProps) {
  return (
    <StyledSectionTitleContainer>
      <StyledTitleContainer>
        <CustomText
          value={title}
          accessibilityRole="header"
          fontColor={colors.charcoalBaseGrey}
          {...headings[titleSize]}
        />
        {subtitle ? <CustomText value={subtitle} fontSize="12px" fontColor={colors.greyLighter} /> : null}
      </StyledTitleContainer>
      {rightComponent}
    </StyledSectionTitleContainer>
  );
}

export function SectionTitleWithSwitch({ switchConfig, ...title }: SectionTitleProps & { switchConfig: SwitchProps }) {
  return <SectionTitle {...title} rightComponent={<Switch {...switchConfig} />} />;
}

interface LinkConfig {
  label: string;
  onPress?: () => void;
  testID?: string;
  accessibilityLabel?: string;
  fontColor?: string;
}

export function SectionTitleWithLink({ linkConfig, ...title }: SectionTitleProps & { linkConfig: LinkConfig }) {
  return <SectionTitle {...title} rightComponent={<Link {...linkConfig} />} />;
}

function Link({ label, onPress, testID, accessibilityLabel, fontColor = colors.brindleTeal }: LinkConfig) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? label}
      testID={testID}
      hitSlop={16}
      onPress={onPress}
    >
      <CustomText
        value={label}
        fontSize="14px"
        fontFamily={Fonts.OpenSansBold700}
        fontColor={fontColor}
        textTransform="capitalize"
      />
    </TouchableOpacity>
  );
}

const StyledSectionTitleContainer = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 16px;
`;

const StyledTitleContainer = styled.View`
  flex: 1;
  min-width: 0;
  gap: 4px;
`;
