import { Tabs } from '@/components/buttons/Tabs';
import { Imagesdomain } from '@/core/config';

import type { BadgeLevel } from '../records';

type Props = { list: BadgeLevel[]; tab: number; changeTab: (index: number) => void; iconsOnly?: boolean };

/** The levels of the programme as tabs, each in its own colour. */
export const TabsWithIcons = ({ list, ...props }: Props) => (
  <Tabs
    {...props}
    enableScroll
    fontSize={14}
    list={list.map(({ title = '', icon, color_code }) => ({
      title: title.toUpperCase(),
      icon: icon?.thumbnail_1 ? { uri: Imagesdomain + icon.thumbnail_1 } : undefined,
      color: color_code,
    }))}
  />
);
