import { CustomText, Fonts, Touchable, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, useWindowDimensions, View } from 'react-native';
import { HeartIconMyShop, ReplaceIconMyShop } from '../icons';

const { white } = theme.colors;

const icons = { heart: HeartIconMyShop, replace: ReplaceIconMyShop };

interface TileWithImageProps {
  /** Covers the tile. */
  backgroundImage: ReactNode;
  width: DimensionValue;
  lineOne: string;
  lineTwo: string;
  displayIcon?: keyof typeof icons;
  onPress?: () => void;
  testID?: string;
}

export function TileWithImage({
  backgroundImage,
  width,
  lineOne,
  lineTwo,
  displayIcon,
  ...button
}: TileWithImageProps) {
  const Icon = displayIcon && icons[displayIcon];
  // The longest word has to fit on a small phone.
  const line = [styles.line, useWindowDimensions().width < 360 && styles.smallLine];
  return (
    <Touchable
      {...button}
      accessibilityLabel={`${lineOne} ${lineTwo}`}
      activeOpacity={0.8}
      style={[styles.tile, { width }]}
    >
      {backgroundImage}
      {Icon && (
        <View style={styles.icon}>
          <Icon width={40} height={40} color={white} />
        </View>
      )}
      <CustomText value={lineOne} fontFamily={Fonts.OpenSansRegular400} style={line} />
      <CustomText value={lineTwo} fontFamily={Fonts.OpenSansExtraBold800} style={line} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { height: 200, justifyContent: 'flex-end', overflow: 'hidden', padding: 12, borderRadius: theme.borderRadius },
  icon: { position: 'absolute', top: 10, right: 10 },
  line: { fontSize: 22, lineHeight: 24, color: white, textTransform: 'uppercase' },
  smallLine: { fontSize: 18 },
});
