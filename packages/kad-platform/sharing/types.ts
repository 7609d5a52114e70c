export interface SharedFile {
  url: string;
  fileName: string;
  mimeType: string;
}

export interface SharedText {
  message: string;
  title?: string;
}

/** "copied": a browser without a share sheet has put the text on the clipboard. */
export type ShareOutcome = 'shared' | 'dismissed' | 'copied';
