/*
 * Shows a product's media in large pages to swipe through and zoom. It starts at the index from
 * the route and then keeps its own, which drives both the carousel and the marks. Images sit in a
 * Zoomable, which leaves drags to the carousel until the picture is zoomed; videos show a
 * thumbnail that leads to the player.
 */
import { Image } from 'expo-image';
import type { ScreenProps } from 'kad-engine';
import { Carousel, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getImageURIUsingDimensions } from '../../../shop/catalogue/images';
import { HeaderWithHeading, HeaderWithHeadingTheme } from '../../../ui/HeaderWithHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { PDPMediaPagination } from './PDPMediaPagination';
import { getPDPImageUrl } from './productMedia';
import { VideoThumbnail } from './VideoThumbnail';
import { Zoomable } from './Zoomable';

const { colors } = theme;

/**
 * The large image is requested without dimensions, and the product page's smaller one holds its
 * place until it has loaded. Downscaling is off so that the image keeps its full detail for
 * zooming in.
 */
export function ZoomImageScreen({ route }: ScreenProps<'kad-module-rushko-ZoomImageScreen'>) {
  // Without params the screen opens with an empty carousel and no marks.
  const { productMedia = [], initialMediaIndex = 0 } = route.params ?? {};
  const [index, setIndex] = useState(initialMediaIndex);
  const { width, height } = useWindowDimensions();
  // The width leaves out the body's padding on both sides: a padding of 16 would leave 358 of a
  // window 390 wide. Carousel, Zoomable and video slides all take their size from here and must
  // agree, or the pages would not line up.
  const page = { width: width - 2 * theme.padding, height: 0.8 * height };

  return (
    <ScreenContainer
      backgroundColour={colors.white}
      bottomColour={colors.charcoalbase}
      bottomInsetColour={colors.white}
      showDragToCloseIndicator
      renderHeaderComponent={() => <HeaderWithHeading headerTheme={HeaderWithHeadingTheme.Light} />}
    >
      <View style={styles.body}>
        <View style={page}>
          <Carousel
            accessibilityLabel="Product pictures"
            data={productMedia}
            width={page.width}
            controlledActiveIndex={index}
            onIndexChange={setIndex}
            renderItem={(item) =>
              item.type === 'image' ? (
                <Zoomable {...page}>
                  <Image
                    accessibilityLabel="Product picture"
                    source={{ uri: getImageURIUsingDimensions(undefined, undefined, item.imageId) }}
                    placeholder={{ uri: getPDPImageUrl(item.imageId) }}
                    contentFit="contain"
                    placeholderContentFit="contain"
                    allowDownscaling={false}
                    style={styles.image}
                  />
                </Zoomable>
              ) : (
                <View style={[page, styles.centred]}>
                  <VideoThumbnail
                    videoUrl={item.videoUrl}
                    mediaItems={productMedia}
                    playIconSize={{ width: 115, height: 82 }}
                    testID="zoom-youtube-video-thumbnail"
                    style={styles.video}
                  />
                </View>
              )
            }
          />
          <PDPMediaPagination mediaItems={productMedia} activeIndex={index} style={styles.pagination} />
        </View>
      </View>
    </ScreenContainer>
  );
}

/**
 * The image has to stay square and as wide as the page, because Zoomable reckons its limits on
 * both axes from the width. A taller picture could not be dragged to its ends, and a flatter one
 * would let empty space in.
 */
const styles = StyleSheet.create({
  body: { flex: 1, padding: theme.padding, backgroundColor: colors.white },
  image: { width: '100%', aspectRatio: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  video: { maxWidth: 398, aspectRatio: 398 / 226 },
  pagination: { position: 'absolute', left: 0, right: 0, bottom: 25 },
});
