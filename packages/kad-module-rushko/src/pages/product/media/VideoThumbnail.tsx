/*
 * Shows a still picture with a play icon for one video, and opens the full screen player on a
 * press. The still is the video service's thumbnail when the link has a known video id, and
 * otherwise the first image of the media list. With neither, nothing is rendered.
 */
import { Image } from 'expo-image';
import { safeNavigate } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { VideoPlayIcon } from '../icons';
import { getFirstPDPMediaImageId, getPDPVideoThumbnailImageUrl, type PDPMediaItem } from './productMedia';

interface VideoThumbnailProps {
  videoUrl: string;
  /** The first image among them stands in for a video without a thumbnail. */
  mediaItems: PDPMediaItem[];
  playIconSize: { width: number; height: number };
  testID: string;
  /**
   * Should settle the frame's height, as an aspect ratio does: the still is laid out absolutely
   * and lends none, so the frame would shrink to the icon.
   */
  style: StyleProp<ViewStyle>;
}

export function VideoThumbnail({ videoUrl, mediaItems, playIconSize, testID, style }: VideoThumbnailProps) {
  // A link to a plain file such as x.mp4 has no video id, so among images a and b it shows a.
  const uri = getPDPVideoThumbnailImageUrl(videoUrl, getFirstPDPMediaImageId(mediaItems));
  if (!uri) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Play video"
      testID={testID}
      onPress={() => safeNavigate('kad-module-rushko-FullVideoScreen', { videoUrl })}
      style={[styles.frame, style]}
    >
      <Image accessibilityLabel="" testID={`${testID}-image`} source={{ uri }} style={StyleSheet.absoluteFill} />
      <View>
        <VideoPlayIcon {...playIconSize} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: theme.colors.skyLighter,
  },
});
