import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardMetrics } from 'react-native';

/** How much of the screen the keyboard covers. It falls back to 0 when the sheet that asks is hidden. */
export function useKeyboardHeight(isVisible: boolean) {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(coveredHeight(endCoordinates))),
      Keyboard.addListener('keyboardWillHide', () => setHeight(0)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  useEffect(() => {
    if (!isVisible) setHeight(0);
  }, [isVisible]);

  return height;
}

/** The frame's own height leaves out Android's navigation bar, so its position counts where it has one. */
function coveredHeight({ screenY, height = 0 }: Partial<KeyboardMetrics>) {
  return typeof screenY === 'number' ? Math.max(0, Dimensions.get('screen').height - screenY) : height;
}
