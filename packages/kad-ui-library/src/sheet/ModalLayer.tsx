import { holdBack } from 'kad-platform/back-button';
import { pressBack } from 'kad-platform/back-button/holds';
import { ModalWindow } from 'kad-platform/overlay';
import type { ModalWindowProps } from 'kad-platform/overlay/types';
import { createContext, useContext, useEffectEvent, useId, useLayoutEffect } from 'react';
import { closeLayer, finishClosing, openLayer, trackMountedLayer, useLayers } from './layers';
import { OverlayHost } from './OverlayHost';

export interface ModalLayerProps
  extends Pick<
    ModalWindowProps,
    'visible' | 'children' | 'transparent' | 'veil' | 'presentationStyle' | 'aria-label' | 'testID'
  > {
  /** A sheet slides in and lies under the loader. A dialog appears at once, over the loader and every sheet. */
  kind?: 'sheet' | 'dialog';
  /** A sheet fades in instead of sliding. */
  fades?: boolean;
  /** The system's "back", or Escape, while the layer is in front. Without it they do nothing. */
  onRequestClose?: () => void;
}

const IsInDialog = createContext(false);

/**
 * The app's `Modal`: use it in place of React Native's. Any number may be open, wherever they are declared. Each opens
 * in front of the others, once none is sliding away, and the loader and the toasts show over it.
 */
export function ModalLayer({ visible, kind = 'sheet', fades, onRequestClose, children, ...look }: ModalLayerProps) {
  const id = useId();
  const belongsToDialog = useContext(IsInDialog) || kind === 'dialog';
  const layer = useLayers(({ layers }) => layers.find((other) => other.id === id));
  const isOpen = visible && layer?.status === 'open';

  // A layout effect, so that all closings of one render are known before any opening.
  useLayoutEffect(() => {
    if (!visible) return;
    openLayer({ id, kind, belongsToDialog });
    return () => closeLayer(id);
  }, [visible, id, kind, belongsToDialog]);
  useLayoutEffect(trackMountedLayer, []);

  const requestClose = useEffectEvent(() => onRequestClose?.());
  // Also a layout effect: those end when the navigator freezes the owner's screen.
  useLayoutEffect(() => {
    if (!visible) return;
    return holdBack(belongsToDialog ? 'dialog' : 'sheet', () => requestClose());
  }, [visible, belongsToDialog]);

  const sheetAnimation = fades ? 'fade' : 'slide';
  if (!layer || layer.status === 'waiting' || (kind === 'dialog' && !isOpen)) return null;
  return (
    <ModalWindow
      {...look}
      visible={isOpen}
      animationType={kind === 'sheet' ? sheetAnimation : 'none'}
      isOnlyModal={layer.isOnlyModal}
      onRequestClose={pressBack}
      onDismiss={() => finishClosing(id)}
    >
      <IsInDialog value={belongsToDialog}>
        <OverlayHost layerId={id}>{children}</OverlayHost>
      </IsInDialog>
    </ModalWindow>
  );
}
