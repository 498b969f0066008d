import { showError } from '@/core/feedback';
import { useChanges } from '@/core/pages/changes';
import { useRecord } from '@/core/pages/useRecord';
import { useToday } from '@/core/pages/useToday';
import { call, succeeded } from '@/core/server';
import { clockOfMember } from '@/core/time/days';
import { useJournalChanges } from '@/screensV2/Journals';

import { dashboard } from '../api';
import { lastHome } from '../lastHome';
import { usePurchases } from '../purchases';
import type { DashboardReply } from '../records';

/** What the home shows: what it showed last time at first, then what the server says. */
export function useHome() {
  const { record, at, state, refresh, recheck, change } = useRecord(dashboard, undefined, {
    isOnce: 'a day',
    kept: lastHome,
    onFailed: reply => showError(reply, ''),
  });
  useJournalChanges(() => void recheck());
  const loadEvents = async () => {
    const reply = await call(dashboard, undefined);
    if (!succeeded(reply)) return undefined;
    const { pages_mission_control_settings } = reply;
    change(home => ({ ...home, pages_mission_control_settings }));
    return pages_mission_control_settings;
  };
  usePurchases(loadEvents);
  useChanges('eventPage', () => void loadEvents());
  const isOfToday = clockOfMember('YYYY-MM-DD', at) === useToday();
  return { home: isOfToday ? record : record && ofNewDay(record), state, refresh };
}

/** On a new day nothing is written yet, whatever the server said yesterday. */
const ofNewDay = (home: DashboardReply): DashboardReply => ({
  ...home,
  dashboard_data: home.dashboard_data && {
    ...home.dashboard_data,
    is_kestrix_diary_added: false,
    is_kestrix_mediation_added: false,
  },
});
