export interface BackNavigation {
  canGoBack(): boolean;
  goBack(): void;
  /** The screen in front looks like a sheet: Escape closes it, too. */
  isSheetInFront(): boolean;
  /** Calls the listener after every change of route. */
  subscribe(listener: () => void): () => void;
}
