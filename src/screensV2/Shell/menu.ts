import type { Member } from '@/core/records/member';
import type { MenuEntry } from '@/core/records/memberInit';

/** Features that have a tab of their own. */
const tabMenuValues = ['mission_control', 'community', 'mission_level', 'kestrix_diary'];
const hasNoTab = (entry: MenuEntry) => !tabMenuValues.includes(entry.value ?? '');

const isInMainMenu = ({ show_on }: MenuEntry) =>
  show_on === 'main_sidebar' || show_on === 'mobile_main_sidebar';

/** The entries that the menu tab lists: those of the main menu, in the server's order, without empty groups. */
export const menuList = (navbar: MenuEntry[]): MenuEntry[] =>
  navbar
    .filter(isInMainMenu)
    .filter(hasNoTab)
    .map(entry =>
      entry.child_options ? { ...entry, child_options: entry.child_options.filter(hasNoTab) } : entry,
    )
    .filter(({ child_options }) => child_options?.length !== 0);

/** What stands beside a title: a dot for what is done, or the number of unread messages. */
export function markOf(value: string | undefined, member: Member | null, unreadMessages = 0) {
  if (value === 'goal_statement' && member?.save_and_close_status === true) return 'done';
  if (value === 'self_image' && member?.self_image_status === 'responded') return 'done';
  return value === 'chat' && unreadMessages > 0 ? unreadMessages : undefined;
}

type Block = { title?: string; entries: MenuEntry[] };

/** The whole menu as blocks of tiles: one for each group, one for each run of entries between them. */
export function menuBlocks(navbar: MenuEntry[]): Block[] {
  const blocks: Block[] = [
    { entries: [{ _id: 'new', value: 'mission_control_new', title: 'Mission Control New' }] },
  ];
  for (const entry of navbar.filter(isInMainMenu)) {
    const last = blocks.at(-1);
    if (entry.child_options) blocks.push({ title: entry.title ?? '', entries: entry.child_options });
    else if (last?.title === undefined) last?.entries.push(entry);
    else blocks.push({ entries: [entry] });
  }
  return blocks;
}
