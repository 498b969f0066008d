import { endpoint } from '@/core/server';

import type { LifeArea, WheelQuestion } from './records';

// Wheel of life

export const wheelSections = endpoint<void, { assessment?: WheelQuestion[]; wheel_of_life?: LifeArea[] }>({
  path: 'api/member/list_sections',
});

/** Takes the place of what was sent before. */
export const submitWheel = endpoint<{
  assessment: object[];
  intention_statement: string;
  wheel_of_life: object[];
}>({ method: 'PUT', path: 'api/member/update_assessment_question' });

/** What the member may use, by the values of the menus. */
export const memberMenus = endpoint<void, { menus?: Record<string, unknown> }>({
  path: 'api/member/get_member_menu_list/v1',
});
