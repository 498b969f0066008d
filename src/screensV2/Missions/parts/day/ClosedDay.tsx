import { StyleSheet } from 'react-native';

import { MyText } from '@/components/text/MyText';
import type { MissionRecord, MissionSchedule } from '@/core/records/mission';
import { fillPlaces } from '@/core/text';
import { colors, theme } from '@/core/theme';
import { deviceTime } from '@/core/time/zones';

import { dateText } from '../../dates';
import { isLocked, isMissed } from '../../day';
import { Notice } from '../Notice';

type Props = { day: MissionSchedule; mission: MissionRecord };

/** Why a day can't be worked on, and what it is about. */
export function ClosedDay({ day, mission }: Props) {
  const { unlock_date_statement: opening, missed_schedule_description: why } = mission.content_settings ?? {};
  const isWaiting = mission.mission_status === 'in_progress' && isLocked(day) && !isMissed(day);
  return (
    <>
      {isWaiting && !!opening && (
        <Notice>
          <MyText isItalic style={theme.main.descriptionWhite}>
            {fillPlaces(opening, { unlock_date: deviceTime(day.started_at, theme.dateTimeFormats.date) })}
          </MyText>
        </Notice>
      )}
      {isMissed(day) && (
        <Notice
          color={colors.delete}
          html={fillPlaces(why, { started_at: dateText(day.started_at), end_date: dateText(day.end_date) })}
        />
      )}
      {!!day.short_description && (
        <MyText style={[theme.main.description2, styles.text]}>{day.short_description}</MyText>
      )}
    </>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 15 } });
