import { useState } from 'react';
import type { ScrollView, View } from 'react-native';

/** Scrolls to the children of a scroll view by name; to `initialSection` as soon as it is laid out. */
export function useSectionScroller<Name>(initialSection?: Name) {
  const [scroller] = useState(() => createScroller(initialSection));
  return scroller;
}

function createScroller<Name>(initialSection?: Name) {
  const sections = new Map<Name, View | null>();
  let scrollView: ScrollView | null = null;
  let awaited = initialSection;

  // Measured when needed: a browser reports no layout for a section that has only moved.
  const scrollToSection = (name: Name) => sections.get(name)?.measure((_x, y) => scrollView?.scrollTo({ y }));

  return {
    scrollToSection,
    attachScrollView(view: ScrollView | null) {
      scrollView = view;
    },
    sectionProps: (name: Name) => ({
      ref(view: View | null) {
        sections.set(name, view);
      },
      onLayout() {
        if (name !== awaited) return;
        awaited = undefined;
        scrollToSection(name);
      },
    }),
  };
}
