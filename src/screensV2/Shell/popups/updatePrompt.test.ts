import { storage } from '@/core/platform/storage';

import { countPrompt } from './updatePrompt';

jest.mock('@/core/platform/storeVersion', () => ({}));

const isForcedAt = async (version: string, storeUrl = 'store') =>
  (await countPrompt({ version, storeUrl })).isForced;

test('the fourth prompt of a version is forced; another version begins anew', async () => {
  const prompts = [];
  for (const version of ['1', '1', '1', '1', '1', '2', '2', '2', '2'])
    prompts.push(await isForcedAt(version));
  expect(prompts).toEqual([false, false, false, true, true, false, false, false, true]);
  expect(await isForcedAt('2', '')).toBe(false);
});

test('a count that was lost or can not be read begins anew', async () => {
  await storage.clear();
  await storage.setItem('@version', '1');
  expect(await isForcedAt('1')).toBe(false);
  await storage.setItem('@updateCount', 'many');
  expect(await isForcedAt('1')).toBe(false);
  expect(await storage.getItem('@updateCount')).toBe('1');
});
