import type { LocalFile } from '@/core/platform/upload';
import type { PictureSizes } from '@/core/records/mission';
import type { NinetyDayContent } from '@/core/records/planning';
import { endpoint, path } from '@/core/server';

import type {
  AssessmentReply,
  AssessmentResults,
  EarningsReply,
  FinishedPlan,
  GoalStatement,
  LifeArea,
  Quotation,
  Vision,
  WheelQuestion,
} from './records';

// Wheel of life

export const wheelSections = endpoint<
  void,
  { assessment?: (Omit<WheelQuestion, 'options'> & { options?: string[] })[]; wheel_of_life?: LifeArea[] }
>({
  path: 'api/member/list_sections',
});

/** Takes the place of what was sent before. */
export const submitWheel = endpoint<{
  assessment: object[];
  intention_statement: string;
  wheel_of_life: object[];
}>({ method: 'PUT', isRepeatable: false, path: 'api/member/update_assessment_question' });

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
}>({ method: 'POST', isRepeatable: true, path: 'api/member/update_goal_statement_question' });
export const saveGoalAnswers = endpoint<
  {
    goal_statement_question: { question_id: string; answer: string }[];
    /** Whether no answer is missing. */
    goal_statement_completed_status: boolean;
  },
  Pick<GoalStatement, 'goal_statement_completed_status'>
>({ method: 'POST', isRepeatable: true, path: 'api/member/update_all_goal_statement_question' });

/** Stores a picture; it joins a gallery with `addToGallery`. */
export const uploadGalleryPicture = endpoint<
  { image: LocalFile; width?: '1000' },
  { image_path?: PictureSizes }
>({
  method: 'POST',
  isRepeatable: true,
  path: 'api/goal_statement_question/upload_gallery_images',
  isUpload: true,
});
export const addToGallery = endpoint<{ kind: GalleryKind; pictures: PictureSizes[] }>({
  method: 'POST',
  isRepeatable: false,
  path: ({ kind }) => `api/member/update_goal_statement_gallery${typeOf(kind)}`,
  body: ({ pictures }) => ({ goal_statement_gallery: pictures }),
});
export const removeFromGallery = endpoint<{ kind: GalleryKind; picture: PictureSizes }>({
  method: 'POST',
  isRepeatable: true,
  path: ({ kind }) => `api/goal_statement_question/delete_goal_statement_image_from_s3${typeOf(kind)}`,
  body: ({ picture }) => ({ goal_statement_image_path: picture }),
});

// 90-day plan

export const earningsOfPlan = endpoint<void, EarningsReply>({
  path: 'api/member_earning/get_member_earning_v1',
});
type Earning = { earning: number; description: string; date: string };
export const addEarning = endpoint<Earning>({
  method: 'POST',
  isRepeatable: false,
  path: 'api/member_earning/add_member_earning',
});
export const updateEarning = endpoint<{ id: string; fields: Earning }>({
  method: 'PUT',
  isRepeatable: true,
  path: ({ id }) => path`api/member_earning/edit_member_earning/${id}`,
  body: ({ fields }) => fields,
});
export const deleteEarning = endpoint<{ id: string }>({
  method: 'DELETE',
  isRepeatable: true,
  path: ({ id }) => path`api/member_earning/delete_member_earning/${id}`,
  body: () => ({}),
});

/** The member's record, for what it says about the plan. */
export const visionOfMember = endpoint<void, { member?: { nineteen_day_vision?: Vision } }>({
  path: 'api/member/profile',
});
export const saveVision = endpoint<{ nineteen_day_vision: Vision }>({
  method: 'POST',
  isRepeatable: true,
  path: 'api/member/nineteen_day_vision/v1',
});

/** The member's finished 90-day plans, or their earlier self images. */
export const historyPage = endpoint<
  { type: '90_day_plan' | 'self_image'; page: number },
  {
    ninety_day_plans_history?: FinishedPlan[];
    total_count?: number;
    ninety_day_content_settings?: NinetyDayContent;
  }
>({ path: ({ type, page }) => path`api/member/get/history?type=${type}&page=${page}&limit=10` });
export const historyDetail = endpoint<{ id: string }, { history?: FinishedPlan }>({
  needs: 'history',
  path: ({ id }) => path`api/member/history/detail/${id}`,
});

// Attitude assessment

export const attitudeAssessment = endpoint<void, AssessmentReply>({
  path: 'api/attitude_assessment_question/member_attitude_assessment',
});
export const saveAssessment = endpoint<
  {
    assessment_results: AssessmentResults & { attitude_assessment_result: `slot_${1 | 2 | 3}` };
  },
  {
    attitude_assessment_activity?: {
      /** As they are stored. */
      assessment_results?: AssessmentResults;
      /** What this assessment has brought in. */
      attitude_assessment_coins_count?: number;
    };
  }
>({
  method: 'POST',
  isRepeatable: false,
  path: 'api/attitude_assessment_question/update_attitude_assessment_result',
});

export const quotations = endpoint<void, { quotation?: Quotation[] }>({ path: 'api/quotation' });
