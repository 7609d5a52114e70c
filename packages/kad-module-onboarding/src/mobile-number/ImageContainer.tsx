import { theme } from 'kad-ui-library';
import { useWindowDimensions, View } from 'react-native';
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

/** The welcome picture: tall where there is room for it, else a strip. */
export function ImageContainer({ testID }: { testID: string }) {
  const { width, height } = useWindowDimensions();
  return (
    <View
      testID={testID}
      style={{
        width,
        height: width * (height > 667 ? 1.1 : 0.6),
        overflow: 'hidden',
        borderBottomLeftRadius: 30,
        borderBottomRightRadius: 30,
        backgroundColor: theme.colors.brindleLight,
      }}
    >
      <Scene sprites={sprites} />
    </View>
  );
}
