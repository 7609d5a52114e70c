import { BrindleLogo, theme } from 'kad-ui-library';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import * as morePictures from '../welcome/morePictures';
import * as pictures from '../welcome/pictures';
import { Scene } from '../welcome/Scene';

const sprites = [
  { picture: pictures.basket, x: 50, y: 62, width: 40 },
  { picture: morePictures.pineapple, x: 32, y: 27, width: 19, tilt: -12 },
  { picture: pictures.bread, x: 67, y: 27, width: 18, tilt: 12 },
  { picture: morePictures.tomato, x: 13, y: 48, width: 14, tilt: -8 },
  { picture: pictures.milk, x: 87, y: 50, width: 16, tilt: 10 },
  { picture: morePictures.broccoli, x: 19, y: 80, width: 15, tilt: 8 },
  { picture: morePictures.cheese, x: 82, y: 82, width: 15, tilt: -6 },
];

/** The welcome picture under the wordmark. It takes the height that the form leaves, up to its full size. */
export function ImageContainer({ testID }: { testID: string }) {
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const size = { minHeight: top + 56, maxHeight: width * (height > 667 ? 1.1 : 0.6), paddingTop: top + 20 };
  return (
    <View
      testID={testID}
      accessible
      accessibilityRole="image"
      accessibilityLabel="Brindle"
      style={[styles.picture, size]}
    >
      <BrindleLogo width={height > 667 ? 154 : 112} />
      <View style={styles.scene}>
        <Scene sprites={sprites} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    flex: 1,
    alignItems: 'center',
    overflow: 'hidden',
    borderBottomLeftRadius: 30,
    borderBottomRightRadius: 30,
    backgroundColor: theme.colors.brindleLight,
  },
  // The sprites are sized by the scene's width, so the scene narrows as it gets lower.
  scene: { flex: 1, aspectRatio: 1.6, maxWidth: '100%', marginBottom: 8 },
});
