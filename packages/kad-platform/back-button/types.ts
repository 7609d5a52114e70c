export interface BackNavigation {
  canGoBack(): boolean;
  goBack(): void;
  /** Calls the listener after every change of route. */
  subscribe(listener: () => void): () => void;
}
