import type { ReactNode } from 'react';

import badge from '@/assets/badges/kestrix.png';

import { MissionBox } from '../parts/MissionBox';

type Props = {
  title?: string;
  level?: string;
  coins?: string;
  days?: number;
  totaldays?: number;
  body?: ReactNode;
};

/** How a mission looks on the home. */
export const Mission2 = ({
  title = 'THE ORIVEL CODE',
  level = 'Kestrix',
  coins = '2.5K',
  days = 5,
  totaldays = 21,
  body,
}: Props) => (
  <MissionBox
    title={title}
    picture={badge}
    tiles={{ Level: level, Coins: coins, Days: `${days}/${totaldays}` }}
  >
    {body}
  </MissionBox>
);
