/*
 * Shows two banners and a grid of product packs, all by addresses that helpers in groceries build.
 * Nothing here changes after the first render.
 */
import { Image, View } from 'react-native';
import { Group } from '../Group';
import { packPicture, shopPicture } from '../groceries';

/**
 * Takes the numbers 1, 7, 13 and so on up to 50 * 6 + 1 = 301. The addresses also serve as keys,
 * so they must differ.
 */
const everySixthProduct = Array.from({ length: 51 }, (_, index) => packPicture(index * 6 + 1));

export function PacksPage() {
  return (
    <>
      <Group title="Banners">
        <Image source={{ uri: shopPicture('landscape-braai') }} style={{ aspectRatio: 764 / 400 }} />
        <Image source={{ uri: shopPicture('banner-chocolate') }} style={{ aspectRatio: 684 / 132 }} />
      </Group>
      <Group title="Packs">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
          {everySixthProduct.map((uri) => (
            <Image key={uri} source={{ uri }} style={{ width: '33%', aspectRatio: 1 }} />
          ))}
        </View>
      </Group>
    </>
  );
}
