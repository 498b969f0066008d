import type { LocalFile } from '@/core/platform/upload';
import type { PictureSizes } from '@/core/records/mission';
import { endpoint } from '@/core/server';

import type { GoalStatement, LifeArea, WheelQuestion } from './records';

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

// Goal statement, and the galleries of it and of the self image

/** Both galleries lie under the paths of the goal statement. */
export type GalleryKind = 'goal_statement' | 'self_image';
const typeOf = (kind: GalleryKind) => (kind === 'self_image' ? '?type=self_image_gallery' : '');

export const goalStatement = endpoint<GalleryKind, GoalStatement>({
  path: kind => `api/member/get_goal_statement${typeOf(kind)}`,
});
export const saveGoalAnswer = endpoint<{
  question_id: string;
  answer: string;
  goal_statement_completed_status: boolean;
}>({ method: 'POST', path: 'api/member/update_goal_statement_question' });
export const saveGoalAnswers = endpoint<{
  goal_statement_question: { question_id: string; answer: string }[];
  /** Whether no answer is missing. */
  goal_statement_completed_status: boolean;
}>({ method: 'POST', path: 'api/member/update_all_goal_statement_question' });

/** Stores a picture; it joins a gallery with `addToGallery`. */
export const uploadGalleryPicture = endpoint<
  { image: LocalFile; width: '1000' },
  { image_path?: PictureSizes }
>({ method: 'POST', path: 'api/goal_statement_question/upload_gallery_images', isUpload: true });
export const addToGallery = endpoint<{ kind: GalleryKind; pictures: PictureSizes[] }>({
  method: 'POST',
  path: ({ kind }) => `api/member/update_goal_statement_gallery${typeOf(kind)}`,
  body: ({ pictures }) => ({ goal_statement_gallery: pictures }),
});
export const removeFromGallery = endpoint<{ kind: GalleryKind; picture: PictureSizes }>({
  method: 'POST',
  path: ({ kind }) => `api/goal_statement_question/delete_goal_statement_image_from_s3${typeOf(kind)}`,
  body: ({ picture }) => ({ goal_statement_image_path: picture }),
});
