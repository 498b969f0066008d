import { useState } from 'react';

/** A search that begins when the member asks for it, not while they write. */
export function useSearch() {
  const [text, setText] = useState('');
  const [searched, setSearched] = useState('');
  return { text, setText, searched, setSearched };
}

export type Search = ReturnType<typeof useSearch>;
