/*
 * Holds the typed text and passes it on through `onSearch`, using one timer that restarts at each
 * change.
 */
import { useEffect, useState } from 'react';
import { DEFAULT_DEBOUNCE_SEARCH_MS } from '../../../constants';
import { SearchInput } from '../../search/header/SearchInput';
import { SearchInputTheme } from '../../search/header/themes';

/** Reports the trimmed text after a pause in typing, or at once by the search key. */
export function OrderSearchBox({ onSearch }: { onSearch: (term: string) => void }) {
  const [text, setText] = useState('');
  // The cleanup cancels the previous timer, so only the last text is reported. A new `onSearch`
  // function also restarts the wait, so callers need to keep it stable. After mounting, an empty
  // term is reported once the delay is over.
  useEffect(() => {
    const timer = setTimeout(() => onSearch(text.trim()), DEFAULT_DEBOUNCE_SEARCH_MS);
    return () => clearTimeout(timer);
  }, [text, onSearch]);

  return (
    <SearchInput
      searchTerm={text}
      placeholder="Search for a product to find your order"
      searchInputTheme={SearchInputTheme.Light}
      showBarcodeSearch={false}
      showVoiceSearch={false}
      showNimbiButton={false}
      onChangeText={setText}
      onSubmitEditing={() => onSearch(text.trim())}
    />
  );
}
