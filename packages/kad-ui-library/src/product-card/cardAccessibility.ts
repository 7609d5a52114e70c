import type { PressableProps } from 'react-native';

/** What a screen reader hears of a card: any property of a pressable view, and whether the inner texts are hidden from it. */
export interface ProductCardAccessibility
  extends Pick<
    PressableProps,
    | 'accessible'
    | 'accessibilityRole'
    | 'accessibilityLabel'
    | 'accessibilityHint'
    | 'accessibilityActions'
    | 'accessibilityState'
    | 'accessibilityValue'
    | 'onAccessibilityAction'
  > {
  hideInnerContentFromAccessibility?: boolean;
}

/** A card with a label of its own is one stop for a screen reader; its inner texts would only repeat the label. */
export function hidesInnerContent({ hideInnerContentFromAccessibility, ...card }: ProductCardAccessibility): boolean {
  return (
    hideInnerContentFromAccessibility ??
    Boolean(
      card.accessible ||
        card.accessibilityRole ||
        card.accessibilityLabel ||
        card.accessibilityHint ||
        card.accessibilityActions?.length ||
        card.accessibilityState ||
        card.accessibilityValue,
    )
  );
}
