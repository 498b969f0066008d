import { useEffect, useState } from 'react';

import { getDataFromlocalStorage } from '@/core/session/storedSession';

/** The introduction that the programme has written for a page, as HTML. */
export function usePageText(name: 'programs_description' | 'vault_description') {
  const [text, setText] = useState('');
  useEffect(() => {
    let isThere = true;
    void getDataFromlocalStorage().then(stored => {
      const found = stored && stored.PagesDescription[name];
      if (isThere && typeof found === 'string') setText(found);
    });
    return () => {
      isThere = false;
    };
  }, [name]);
  return text;
}
