// No screen uses this yet.

import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { selectedState } from '../accessibility/selectedState';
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
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      {...selectedState(isSelected)}
      testID={testID || 'selectable-tile-pressable'}
      onPress={() => onPress?.(!isSelected)}
      style={styles.tile}
    >
      <View
        testID={`${partId}-container`}
        style={[
          styles.imageBox,
          { backgroundColor: isSelected ? selectedBackgroundColor : unselectedBackgroundColor },
          isSelected && { borderWidth: 2, borderColor: selectedBorderColor },
        ]}
      >
        {image ? (
          <Image
            source={image}
            testID={`${partId}-image`}
            resizeMode="contain"
            style={{ width: '100%', height: '100%' }}
          />
        ) : null}
      </View>
      <Spacer marginTop={8} />
      <CustomText
        value={label}
        fontSize={12}
        fontFamily={Fonts.OpenSansSemiBold600}
        fontColor={isSelected ? selectedTextColor : unselectedTextColor}
        textAlign="center"
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { width: 80, alignItems: 'center' },
  imageBox: { width: 56, height: 56, padding: 10, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
});
