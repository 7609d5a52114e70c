/** Props for a button that stays chosen. Phones call it selected; browsers allow that word only on tabs and options. */
export function selectedState(isSelected: boolean) {
  return { accessibilityState: { selected: isSelected }, 'aria-pressed': isSelected };
}
