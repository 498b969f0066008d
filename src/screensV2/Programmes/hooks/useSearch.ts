import { useState } from 'react';

type List = { refresh: () => Promise<void> };

/**
 * A search that begins when the member asks for it, not while they write. Whatever else starts the list anew takes the
 * words along: it never shows other ones than the field.
 */
export function useSearch() {
  const [text, setText] = useState('');
  const [searched, setSearched] = useState('');
  return {
    text,
    setText,
    searched,
    /** For a list that starts anew by itself. */
    take: () => setSearched(text),
    /** Starts the list anew: the same words may find something new. */
    begin: async (list: List, words = text) => {
      if (words === searched) await list.refresh();
      else setSearched(words);
    },
  };
}

export type Search = ReturnType<typeof useSearch>;
