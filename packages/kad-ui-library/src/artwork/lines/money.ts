// Written by tools/artwork.

export const piggyBankLine =
  'M13 17h-3v2a1 1 0 0 1-1 1H7a1 1 0 0 1-1-1v-3a3.2 3.2 0 0 1-2-2H3a1 1 0 0 1-1-1v-2a1 1 0 0 1 1-1h1a5 5 0 0 1 2-4V3a4 4 0 0 1 3.2 1.6l.3.4H13a6 6 0 0 1 6 6v1a5 5 0 0 1-2 4v3a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1Zm-5-7h-.01M22 8v1a2 2 0 0 1-2 2h-1';
