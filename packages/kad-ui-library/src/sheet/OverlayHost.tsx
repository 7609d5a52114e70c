import { InertView, OverModalScreens, touchedPoint } from 'kad-platform/overlay';
import { createContext, type ReactNode, useContext } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { noteTapInLayer, useLayers } from './layers';

interface Overlays {
  /** While there is one, what lies under it is inert. Only a dialog shows over it. */
  loader?: ReactNode;
  /** Over everything. */
  toasts?: ReactNode;
}

export const OverlaysContext = createContext<Overlays>({});

/**
 * Draws the loader and the toasts over its children while it is the host in front. The root has a host and so has every
 * `ModalLayer`, because the root's views lie under all of those.
 */
export function OverlayHost({ layerId, children }: { layerId?: string; children: ReactNode }) {
  const { loader, toasts } = useContext(OverlaysContext);
  const holdsLoader = useLayers(
    ({ layers }) =>
      layers.filter(({ status, belongsToDialog }) => status === 'open' && !belongsToDialog).at(-1)?.id === layerId,
  );
  const holdsToasts = useLayers(
    ({ layers }) => layers.filter(({ status }) => status === 'open').at(-1)?.id === layerId,
  );
  const isUnderModalScreen = useLayers(({ hasModalScreen }) => hasModalScreen && layerId === undefined);
  const isCovered = holdsLoader && Boolean(loader);

  const overlays = (
    <>
      {holdsLoader && loader}
      {holdsToasts && toasts}
      {holdsToasts && <SecondTapCatcher />}
    </>
  );
  return (
    <>
      <InertView
        isInert={isCovered}
        style={styles.content}
        onStartShouldSetResponderCapture={layerId === undefined ? undefined : noteTouch}
      >
        {children}
      </InertView>
      {isUnderModalScreen ? <OverModalScreens isModal={isCovered}>{overlays}</OverModalScreens> : overlays}
    </>
  );
}

function noteTouch(event: GestureResponderEvent) {
  noteTapInLayer(touchedPoint(event));
  return false;
}

/**
 * Lies for a moment where a tap has closed a dialog or sheet, and takes the second one of a double tap. It leaves the
 * rest of the screen, the keyboard and the screen reader alone.
 */
function SecondTapCatcher() {
  const tap = useLayers(({ closingTap }) => closingTap);
  if (!tap) return null;
  // Flattened, the view would take no touches.
  return <View collapsable={false} style={[styles.tap, { left: tap.x - TAP_SIZE / 2, top: tap.y - TAP_SIZE / 2 }]} />;
}

const TAP_SIZE = 96;

const styles = StyleSheet.create({
  content: { flex: 1, pointerEvents: 'box-none' },
  tap: { position: 'absolute', width: TAP_SIZE, height: TAP_SIZE },
});
