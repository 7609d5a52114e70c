import { useState } from 'react';

/** A sheet about something. It keeps its subject while it slides away, and gets a new `key` with every opening. */
export function useSheet<Subject>() {
  const [sheet, setSheet] = useState<{ key: number; isOpen: boolean; subject?: Subject }>({ key: 0, isOpen: false });
  return {
    ...sheet,
    open: (subject: Subject) => setSheet(({ key }) => ({ key: key + 1, isOpen: true, subject })),
    close: () => setSheet((shown) => ({ ...shown, isOpen: false })),
  };
}
