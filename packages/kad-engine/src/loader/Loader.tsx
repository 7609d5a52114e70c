import { holdBack } from 'kad-platform/back-button';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStoreState } from '../store/hooks';
import type { Loader as LoaderLook } from '../store/ui';
import { LoadingDrawing } from './LoadingDrawing';

export const LOADER_ANIMATION_SIZE = { width: '100%', height: '100%' } as const;

/** Covers the app while a long call runs. */
export function Loader() {
  const loader = useStoreState((state) => state.ui.loader);
  return loader.isVisible ? <Cover {...loader} /> : null;
}

function Cover({ isTransparent, allowsBack, bannerTheme, title, message }: LoaderLook) {
  const { width } = useWindowDimensions();
  useEffect(() => (allowsBack ? undefined : holdBack('loader')), [allowsBack]);

  const isPharmacy = bannerTheme?.theme === 'curavo';
  const isOverlay = isTransparent && !isPharmacy;
  const hasCopy = Boolean(title || message);
  const side = Math.min(0.69 * width, 320);
  return (
    <View
      role="progressbar"
      aria-label={title || message || 'Loading'}
      aria-live="polite"
      testID="full_screen_loader"
      style={[styles.cover, { backgroundColor: isOverlay ? OVERLAY : theme.colors.white }]}
    >
      <View style={[styles.drawing, hasCopy ? { width: side, height: side } : LOADER_ANIMATION_SIZE]}>
        <LoadingDrawing look={lookOf(isPharmacy, isTransparent, bannerTheme?.animation)} />
      </View>
      {hasCopy && (
        <Copy title={title} message={message} color={isOverlay ? theme.colors.white : theme.colors.curavoTeal} />
      )}
    </View>
  );
}

function lookOf(isPharmacy: boolean, isTransparent: boolean, animation?: string) {
  if (isPharmacy) return animation === 'createProfile' ? 'createProfile' : 'pharmacy';
  return isTransparent ? 'overlay' : 'standard';
}

function Copy({ title, message, color }: { title?: string; message?: string; color: string }) {
  return (
    <View style={styles.copy} testID="loader-copy">
      {title ? (
        <CustomText
          value={title}
          testID="loader-title"
          fontFamily={Fonts.OpenSansBold700}
          fontSize={20}
          lineHeight={27}
          letterSpacing={-0.2}
          textAlign="center"
          fontColor={color}
        />
      ) : null}
      {message ? (
        <CustomText
          value={message}
          testID="loader-message"
          fontSize={14}
          lineHeight={19}
          letterSpacing={-0.14}
          textAlign="center"
          fontColor={color}
        />
      ) : null}
    </View>
  );
}

/** `raDerizuBlackPearl`, through which the screen shows faintly. */
const OVERLAY = 'rgba(26, 34, 43, 0.93)';

const styles = StyleSheet.create({
  cover: { position: 'absolute', bottom: 0, width: '100%', height: '105%', justifyContent: 'center', zIndex: 1000 },
  drawing: { alignSelf: 'center', justifyContent: 'center' },
  copy: { gap: 12, marginHorizontal: 24 },
});
