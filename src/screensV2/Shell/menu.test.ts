import type { MenuEntry } from '@/core/records/memberInit';

import { markOf, menuList } from './menu';

const entry = (value: string, more: MenuEntry = {}): MenuEntry => ({
  value,
  show_on: 'main_sidebar',
  ...more,
});
const group = (value: string, ...children: string[]) =>
  entry(value, { child_options: children.map(child => ({ value: child, show_on: 'elsewhere' })) });
const titles = (entries: MenuEntry[]): unknown =>
  entries.map(({ value, child_options }) => (child_options ? [value, titles(child_options)] : value));

test('the menu lists what has no tab of its own, in the order of the server', () => {
  const navbar = [
    entry('shop'),
    entry('mission_control'),
    entry('privacy_policy', { show_on: 'setting_sidebar' }),
    group('growth_tools', 'kestrix_diary', 'gratitude_daily'),
    group('only_the_diary', 'kestrix_diary'),
    group('empty'),
    entry('calendar', { show_on: 'mobile_main_sidebar', is_access: false }),
  ];
  expect(titles(menuList(navbar))).toEqual(['shop', ['growth_tools', ['gratitude_daily']], 'calendar']);
});

test('marks tell what is done and what waits', () => {
  const member = { _id: 'maya', save_and_close_status: true, self_image_status: 'completed' };
  expect(markOf('goal_statement', member)).toBe('done');
  expect(markOf('self_image', member)).toBeUndefined();
  expect(markOf('self_image', { ...member, self_image_status: 'responded' })).toBe('done');
  expect([markOf('chat', member, 0), markOf('chat', member, 7)]).toEqual([undefined, 7]);
});
