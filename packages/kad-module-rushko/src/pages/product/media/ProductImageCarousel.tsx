/*
 * Shows a product's images and videos as slides with a row of marks below. The parent owns the
 * index: a swipe reports the new one through setIndex, and it comes back just to move the marks. A
 * press on an image goes to the parent, while a video slide opens its player by itself.
 * ProductImage also serves on its own, for a product without media.
 */
import { Image } from 'expo-image';
import { Carousel } from 'kad-ui-library';
import { Pressable, StyleSheet, View } from 'react-native';
import { PDP_SWIPER_SIZE } from '../../../shop/catalogue/sizes';
import { PDPMediaPagination } from './PDPMediaPagination';
import { getPDPImageUrl, type PDPMediaItem } from './productMedia';
import { VideoThumbnail } from './VideoThumbnail';

interface ProductImageCarouselProps {
  /**
   * Handed on whole to video slides, which may borrow the first image from it.
   */
  mediaItems: PDPMediaItem[];
  /**
   * Counted from zero. It does not drive the carousel, so changing it from outside would move the
   * marks but not the slide.
   */
  index: number;
  setIndex: (index: number) => void;
  /** On an image. */
  onPress: () => void;
}

export function ProductImageCarousel({ mediaItems, index, setIndex, onPress }: ProductImageCarouselProps) {
  return (
    <View style={styles.carousel}>
      <Carousel
        accessibilityLabel="Product pictures"
        data={mediaItems}
        onIndexChange={setIndex}
        renderItem={(item) => (
          <View style={styles.slide}>
            {item.type === 'image' ? (
              // Keyboards and screen readers have the zoom button.
              <Pressable accessible={false} tabIndex={-1} onPress={onPress}>
                <ProductImage uri={getPDPImageUrl(item.imageId)} />
              </Pressable>
            ) : (
              <VideoThumbnail
                videoUrl={item.videoUrl}
                mediaItems={mediaItems}
                playIconSize={{ width: 76, height: 55 }}
                testID="youtube-video-thumbnail"
                style={styles.video}
              />
            )}
          </View>
        )}
      />
      <PDPMediaPagination mediaItems={mediaItems} activeIndex={index} />
    </View>
  );
}

export function ProductImage({ uri }: { uri: string }) {
  return <Image accessibilityLabel="" source={{ uri }} contentFit="contain" style={styles.image} />;
}

/**
 * The extra 20 is the room for the marks, and it stays reserved when a single item shows none.
 */
const styles = StyleSheet.create({
  carousel: { width: '100%', height: PDP_SWIPER_SIZE + 20 },
  slide: { height: PDP_SWIPER_SIZE, alignItems: 'center', justifyContent: 'center' },
  image: { width: PDP_SWIPER_SIZE, height: PDP_SWIPER_SIZE },
  video: { maxWidth: 285, aspectRatio: 285 / 161 },
});
