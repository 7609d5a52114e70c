import { InertView, OverModalScreens } from 'kad-platform/overlay';
import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useLayers } from './layers';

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
    </>
  );
  return (
    <>
      <InertView isInert={isCovered} style={styles.content}>
        {children}
      </InertView>
      {isUnderModalScreen ? <OverModalScreens isModal={isCovered}>{overlays}</OverModalScreens> : overlays}
    </>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, pointerEvents: 'box-none' } });
