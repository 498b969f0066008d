import { StyleSheet } from 'react-native';

import { MyText } from '@/components/text/MyText';
import type { MissionRecord, MissionSchedule } from '@/core/records/mission';
import { fillPlaces } from '@/core/text';
import { colors, theme } from '@/core/theme';

import { dateText } from '../../dates';
import { isMissed } from '../../day';
import { Notice } from '../Notice';
import { OpeningNotice } from '../OpeningNotice';

type Props = { day: MissionSchedule; mission: MissionRecord };

/** Why a day was missed, in the programme's words; HTML. */
export const missedText = (day: MissionSchedule, { content_settings: texts }: MissionRecord) =>
  fillPlaces(texts?.missed_schedule_description, {
    started_at: dateText(day.started_at),
    end_date: dateText(day.end_date),
  });

/** Why a day can't be worked on, and what it is about. */
export const ClosedDay = ({ day, mission }: Props) => (
  <>
    <OpeningNotice day={day} mission={mission} />
    {isMissed(day) && <Notice color={colors.delete} html={missedText(day, mission)} />}
    {!!day.short_description && (
      <MyText style={[theme.main.description2, styles.text]}>{day.short_description}</MyText>
    )}
  </>
);

const styles = StyleSheet.create({ text: { marginTop: 15 } });
