import { Dimensions } from 'react-native';

/**
 * In a wide window index.html makes the body a phone-sized frame: `Dimensions` and `useWindowDimensions` then give its
 * size. Must run before anything else reads them or listens to them.
 */
export function reportFrameAsWindow() {
  const correct = () => {
    const { clientWidth: width, clientHeight: height } = document.body;
    if (width === document.documentElement.clientWidth) return;
    // `Dimensions.set` throws in a browser. These objects are made anew at each resize, and handed to every reader.
    Object.assign(Dimensions.get('window'), { width, height });
    Object.assign(Dimensions.get('screen'), { width, height });
  };
  correct();
  Dimensions.addEventListener('change', correct);
}
