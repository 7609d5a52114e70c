import { Dimensions, type View } from 'react-native';

const CHECK_INTERVAL_MS = 500;

/** Reports again and again whether at least this share of the view's height is on screen. Returns the way to stop. */
export function watchInView(view: View, share: number, report: (isInView: boolean) => void) {
  const check = () =>
    view.measureInWindow((x, y, width, height) => {
      const screen = Dimensions.get('window');
      const visibleHeight = Math.min(y + height, screen.height) - Math.max(y, 0);
      report(height > 0 && visibleHeight >= height * share && x < screen.width && x + width > 0);
    });
  check();
  const timer = setInterval(check, CHECK_INTERVAL_MS);
  return () => clearInterval(timer);
}
