import { act, renderHook } from '@testing-library/react-native';

import { draftOf } from './drafts';
import { useDraft } from './useDraft';

test('only what is saved needs no draft, not what a page has begun with', async () => {
  const [saved, start] = [{ street: '' }, { street: 'Harbour Row' }];
  const { result } = await renderHook(() => useDraft('address', start, saved));
  const write = (street: string) => act(async () => result.current.change(() => ({ street })));
  await write('Harbour Road');
  await write('Harbour Row');
  expect(await draftOf('address').read()).toEqual(start);
  await write('');
  expect(await draftOf('address').read()).toBeUndefined();
});
