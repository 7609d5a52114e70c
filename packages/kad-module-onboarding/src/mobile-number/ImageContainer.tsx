import { theme } from 'kad-ui-library';
import { useWindowDimensions, View } from 'react-native';
import * as pictures from '../welcome/pictures';
import { Scene } from '../welcome/Scene';

const sprites = [
  { picture: pictures.basket, x: 50, y: 64, width: 40 },
  { picture: pictures.pineapple, x: 41, y: 33, width: 20, tilt: -10 },
  { picture: pictures.bread, x: 62, y: 34, width: 18, tilt: 12 },
  { picture: pictures.tomato, x: 17, y: 40, width: 15, tilt: -8 },
  { picture: pictures.milk, x: 84, y: 46, width: 17, tilt: 10 },
  { picture: pictures.broccoli, x: 18, y: 76, width: 16, tilt: 8 },
  { picture: pictures.cheese, x: 83, y: 78, width: 16, tilt: -6 },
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
