import { eventName, firebaseEventsObj as events } from '.';

test.each<[string, Parameters<typeof eventName>[0]['replacementArr'], string]>([
  [events.onMissionStarted, [['{mission_title}', 'Money Mindset 2.0']], 'MS_Money_Mindset_20'],
  [
    events.onScheduleCompleted,
    [['{schedule_title}', 'Day 3: Gratitude & Focus']],
    'MSC_Day_3_Gratitude__Focus',
  ],
  [
    events.missionDashboardUpgradeBtn,
    [['{mission_title}', 'The Seven Day Abundance Challenge For Beginners']],
    'UMBD_The_Seven_Day_Abundance_Challenge_F',
  ],
  [events.onMissionClick, [['{mission_title}', '$& für 5 €']], '_fr_5_'],
  [events.onMissionLevelClick, undefined, 'level'],
])('the event "%s" with %j is %s', (event, replacementArr, name) => {
  expect(eventName({ event, replacementArr })).toBe(name);
});
