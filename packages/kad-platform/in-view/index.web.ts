import type { View } from 'react-native';

export function watchInView(view: View, share: number, report: (isInView: boolean) => void) {
  const observer = new IntersectionObserver(
    (entries) => {
      for (const { isIntersecting, intersectionRatio } of entries) report(isIntersecting && intersectionRatio >= share);
    },
    { threshold: share },
  );
  observer.observe(view as unknown as HTMLElement);
  return () => observer.disconnect();
}
