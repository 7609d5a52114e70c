export function addPrefix(value: string, prefix?: string): string {
  return prefix ? `${prefix}-${value}` : value;
}

export function getSectionTestID(testID: string | undefined, fallback: string): string {
  return testID ? `${testID}-section` : fallback;
}
