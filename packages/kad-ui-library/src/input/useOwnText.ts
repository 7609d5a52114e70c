import { useState } from 'react';

/** The text that the field keeps itself; a new default starts it afresh. */
export function useOwnText(defaultValue = '') {
  const [text, setText] = useState(defaultValue);
  const [startedWith, setStartedWith] = useState(defaultValue);
  if (defaultValue !== startedWith) {
    setStartedWith(defaultValue);
    setText(defaultValue);
  }
  return [text, setText] as const;
}
