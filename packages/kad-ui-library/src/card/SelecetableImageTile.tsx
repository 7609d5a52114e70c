import { Image, type ImageSourcePropType, TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { Spacer } from '../Spacer';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

const { colors } = theme;

export interface SelecetableImageTileProps {
  image?: ImageSourcePropType;
  label?: string;
  isSelected?: boolean;
  onPress?: (isSelected: boolean) => void;
  selectedBorderColor?: string;
  selectedBackgroundColor?: string;
  selectedTextColor?: string;
  unselectedBackgroundColor?: string;
  unselectedTextColor?: string;
  testID?: string;
}

export function SelecetableImageTile({
  image,
  label,
  isSelected = false,
  onPress,
  selectedBorderColor = colors.curavoTeal,
  selectedBackgroundColor = colors.curavoTealTint,
  selectedTextColor = colors.curavoTeal,
  unselectedBackgroundColor = colors.skyLighter,
  unselectedTextColor = colors.charcoalbase,
  testID,
}: SelecetableImageTileProps) {
  const partId = testID || 'selectable-tile';
  return (
    <StyledTile
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-selected={isSelected}
      testID={testID || 'selectable-tile-pressable'}
      onPress={() => onPress?.(!isSelected)}
    >
      <StyledImageBox
        testID={`${partId}-container`}
        $color={isSelected ? selectedBackgroundColor : unselectedBackgroundColor}
        $borderColor={isSelected ? selectedBorderColor : undefined}
      >
        {image ? (
          <Image
            source={image}
            testID={`${partId}-image`}
            resizeMode="contain"
            style={{ width: '100%', height: '100%' }}
          />
        ) : null}
      </StyledImageBox>
      <Spacer marginTop="8px" />
      <CustomText
        value={label}
        fontSize="12px"
        fontFamily={Fonts.OpenSansSemiBold600}
        fontColor={isSelected ? selectedTextColor : unselectedTextColor}
        textAlign="center"
      />
    </StyledTile>
  );
}

const StyledTile = styled(TouchableOpacity)`
  width: 80px;
  align-items: center;
`;

const StyledImageBox = styled.View<{ $color: string; $borderColor?: string }>`
  width: 56px;
  height: 56px;
  padding: 10px;
  align-items: center;
  justify-content: center;
  border-radius: 15px;
  background-color: ${({ $color }) => $color};
  ${({ $borderColor }) => ($borderColor ? `border: 2px solid ${$borderColor};` : '')}
`;
