/*
 * Plays one product video on a black screen with a close button above it. The address comes from
 * the route: a link with a known video id is turned into the service's embedded player, and others
 * are used as they stand. Without an address the screen renders nothing.
 */
import { FocusAwareStatusBar, type ScreenProps, WebView } from 'kad-engine';
import { allowRotation } from 'kad-platform/screen-orientation';
import { settings } from 'kad-platform/settings';
import { TouchRoom, theme } from 'kad-ui-library';
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CloseButtonIcon } from '../../../icons/kitIcons';
import { checkIfStringIsYoutubeLink, getYoutubeEmbedUrl, isPlayableLink } from './productMedia';

export function FullVideoScreen({ route, navigation }: ScreenProps<'kad-module-rushko-FullVideoScreen'>) {
  const videoUrl = route.params?.videoUrl;
  // Passed as the effect itself, so a function returned by allowRotation would serve as React's
  // cleanup.
  useEffect(allowRotation, []);
  // Has to stay below the effect, since hooks must run in the same order on each render.
  if (!videoUrl) return null;
  return (
    <SafeAreaView style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Close"
        testID="full-video-close-button"
        onPress={() => navigation.goBack()}
        style={styles.close}
      >
        <TouchRoom />
        <CloseButtonIcon size={32} color={theme.colors.white} />
      </TouchableOpacity>
      <VideoPlayer videoUrl={videoUrl} />
    </SafeAreaView>
  );
}

function VideoPlayer({ videoUrl }: { videoUrl: string }) {
  // The video service plays only for a site that names itself.
  const source = checkIfStringIsYoutubeLink(videoUrl)
    ? { uri: getYoutubeEmbedUrl(videoUrl, settings.webShop, true, true), headers: { Referer: settings.webShop } }
    : { uri: videoUrl };
  // Tests the final address, not the one from the route: an http link with a known video id
  // passes, because its embedded address is https. A refused address leaves just the close button.
  if (!isPlayableLink(source.uri)) return null;
  return (
    <WebView
      accessibilityLabel="Product video"
      source={source}
      allowsFullscreenVideo={false}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.black },
  close: { alignSelf: 'flex-start', marginVertical: 8, marginLeft: 20 },
});
