import type { MenuEntry } from '../records/memberInit';
import { accessFrom } from './access';

const open = (value: string, more: Partial<MenuEntry> = {}): MenuEntry => ({
  value,
  is_access: true,
  ...more,
});

/** The tabs that are not locked, and the flags that are set. */
function granted(menus: MenuEntry[]) {
  const { bottomTabsAccess, ...flags } = accessFrom(menus);
  const tabs = Object.entries(bottomTabsAccess).filter(([, entry]) => !entry.is_locked);
  return [
    ...tabs.map(([name]) => name),
    ...Object.keys(flags).filter(name => flags[name as keyof typeof flags]),
  ];
}

test.each<[string, MenuEntry[], string[]]>([
  ['nothing without menus', [], []],
  ['a tab without the feature', [{ value: 'mission_control' }], ['MISSION_CONTROL_NAVIGATOR']],
  ['a tab with it', [open('mission_control')], ['MISSION_CONTROL_NAVIGATOR', 'isDashboard']],
  ['missions of another menu', [open('mission_level', { show_on: 'profile' })], []],
  ['missions', [open('mission_level', { show_on: 'main_sidebar' })], ['MISSIONS_NAVIGATOR']],
  [
    'what lies in the growth tools',
    [open('growth_tools', { child_options: [open('kestrix_diary'), open('mediation')] })],
    ['DAILY_KESTRIX_NAVIGATOR', 'isGrothToolsMeditationAccess'],
  ],
  [
    'a locked meditation',
    [open('growth_tools', { child_options: [open('mediation', { is_locked: true })] })],
    [],
  ],
  ['the later of two entries', [open('community'), open('community', { is_locked: true })], []],
])('%s', (_, menus, expected) => {
  expect(granted(menus)).toEqual(expected);
});
