import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { record } from '../recorder';
import { settings } from '../settings';
import { type BannerAdProps, BannerSize } from './types';

const standardSizes: Record<string, [number, number]> = {
  [BannerSize.BANNER]: [320, 50],
  [BannerSize.LARGE_BANNER]: [320, 100],
  [BannerSize.MEDIUM_RECTANGLE]: [300, 250],
};

/**
 * No service is connected yet: every banner shows this test creative, which leads where its targeting says.
 * Its picture is the local back end's; without one, the words under it show.
 */
export function BannerAd({ unitId, sizes, requestOptions, onAdLoaded, onAppEvent }: BannerAdProps) {
  const [width, height] = measure(sizes[0]);
  const destination = requestOptions?.customTargeting?.destination;

  const reportLoaded = useEffectEvent((size: { width: number; height: number }) => onAdLoaded?.(size));
  useEffect(() => {
    record('mobile-ads', 'banner', { unitId });
    reportLoaded({ width, height });
  }, [unitId, width, height]);

  // Creatives report a press by one of two events, and each screen listens for only one.
  const open = () => {
    if (!destination) return;
    onAppEvent?.({ name: 'navigate', data: destination });
    onAppEvent?.({ name: 'ad_click', data: JSON.stringify({ destination }) });
  };

  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel="Advertisement"
      testID="test-creative"
      onPress={open}
      style={[styles.creative, { width, height }]}
    >
      <Text allowFontScaling={false} style={[styles.text, { fontSize: Math.min(height / 4, 48) }]}>
        Your advert here
      </Text>
      <Image
        source={{ uri: `${settings.services.ads}/v1/test-creative?width=${width}&height=${height}` }}
        accessibilityLabel=""
        style={StyleSheet.absoluteFill}
      />
    </Pressable>
  );
}

function measure(size = ''): [number, number] {
  const [width = 0, height = 0] = size.split('x').map(Number);
  return standardSizes[size] ?? [width || 300, height || 250];
}

const styles = StyleSheet.create({
  creative: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#e4f1f0',
    borderRadius: 8,
    overflow: 'hidden',
  },
  text: { color: '#2c5f5d', fontWeight: '700' },
});
