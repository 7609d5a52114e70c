import { CustomText, Fonts, Touchable, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { HeartIconMyShop, ReplaceIconMyShop } from '../icons';

const { coreWhite } = theme.colors;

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
          <Icon width={40} height={40} color={coreWhite} />
        </View>
      )}
      <CustomText value={lineOne} fontFamily={Fonts.OpenSansRegular400} style={styles.line} />
      <CustomText value={lineTwo} fontFamily={Fonts.OpenSansExtraBold800} style={styles.line} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { height: 200, justifyContent: 'flex-end', overflow: 'hidden', padding: 12, borderRadius: theme.borderRadius },
  icon: { position: 'absolute', top: 10, right: 10 },
  line: { fontSize: 22, lineHeight: 24, color: coreWhite, textTransform: 'uppercase' },
});
