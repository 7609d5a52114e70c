import type { PressableProps } from 'react-native';

/** What a screen reader hears of a card: any property of a pressable view, and whether the inner texts are silent. */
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

/** A card that speaks for itself is one stop: its inner texts would only repeat it. */
export function readsAsOne({ hideInnerContentFromAccessibility, ...card }: ProductCardAccessibility): boolean {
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
