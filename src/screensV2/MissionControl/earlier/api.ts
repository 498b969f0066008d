import type { UpcomingEventPage } from '@/core/records/eventPage';
import { endpoint } from '@/core/server';

import type { OrivelSessionRecording } from '@/screensV2/Programmes';

import type { DashboardData, DefaultMission } from '../records';
import type { DashboardV1Reply } from './records';

export const dashboardV1 = endpoint<void, DashboardV1Reply>({ path: 'api/member/client_dashboard/v1' });

export type DashboardV3Reply = {
  dashboard_data?: DashboardData & {
    road_map_level?: { video_url?: string };
    /** Some missions ask questions before they start. */
    default_mission?: DefaultMission & { question_exist?: boolean };
    upcoming_events_array?: UpcomingEventPage[];
    orivel_session?: OrivelSessionRecording[];
  };
};
export const dashboardV3 = endpoint<void, DashboardV3Reply>({ path: 'api/member/client_dashboard/v3' });
