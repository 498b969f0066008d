import { settings } from '../Start/routes.ts';
import { pages } from '../server/pages.ts';
import { flat } from './menus.ts';

/** Lets a test change an entry of the menus, as the programme's administrators do. */
pages.push((_, control) => {
  control.commands['menu'] = ({ value, ...changes }: { value: string }) => {
    const found = flat(settings(control.world).menus).filter(entry => entry.value === value);
    if (found.length === 0) throw new Error(`No menu entry "${value}"`);
    for (const entry of found) Object.assign(entry, changes);
  };
});
