import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import cross from '@/assets/icons/close1.png';
import pencil from '@/assets/icons/edit.png';
import bin from '@/assets/icons/trash.png';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { HeaderIcon } from '@/components/layout/HeaderIcon';
import { RecordPage } from '@/components/layout/RecordPage';
import { MyText } from '@/components/text/MyText';
import { goBack, openScreen } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useChanges } from '@/core/pages/changes';
import { useDelete } from '@/core/pages/useDelete';
import { useLeave } from '@/core/pages/useLeave';
import { useRecord } from '@/core/pages/useRecord';
import type { CalendarEvent } from '@/core/records/calendar';
import { call } from '@/core/server';
import { colors, theme } from '@/core/theme';
import { useServerTime } from '@/core/time/useServerTime';

import { deleteEvent, eventDetail } from '../api';
import { ScopeDialog } from '../parts/ScopeDialog';
import type { Scope } from '../scopes';

/** One event of the calendar; the member's own ones can be changed and deleted. */
export function EventDetailScreen({ route }: ScreenProps<'calendarDetail'>) {
  const { event_id, iteration_id: event_iteration_id } = route.params;
  const request = { event_id, event_iteration_id };
  const { record, state, reload, recheck } = useRecord(eventDetail, request, { isOnce: true });
  useChanges('event', id => id === event_iteration_id && void reload());
  const event = record?.event;
  const isOwn = event?.action_by === 'member_user';
  const [isAsking, setIsAsking] = useState(false);
  const [scope, setScope] = useState<Scope>('current');
  const leave = useLeave();
  const { isDeleting, remove } = useDelete({
    request: event_slug =>
      call(deleteEvent, { event_slug, iteration_id: event_iteration_id, update_type: scope }),
    changes: 'event',
    onDeleted: () => leave(),
    recheck,
  });
  return (
    <RecordPage
      request={{ record, state, reload }}
      isBusy={isDeleting}
      header={
        <View style={styles.buttons}>
          {isOwn && (
            <>
              <HeaderIcon icon={bin} label="Delete" action={() => setIsAsking(true)} />
              <HeaderIcon
                icon={pencil}
                label="Edit"
                action={() => openScreen('calendarAddEdit', { event })}
              />
            </>
          )}
          <HeaderIcon icon={cross} label="Close" iconSize={13} action={goBack} />
        </View>
      }
    >
      {event && <Detail {...event} />}
      <ScopeDialog
        title="Delete recurring event?"
        isVisible={isAsking}
        scope={scope}
        onChoose={setScope}
        onCancel={() => {
          setIsAsking(false);
          setScope('current');
        }}
        onAgree={() => {
          setIsAsking(false);
          if (event) void remove(event.event_slug);
        }}
      />
    </RecordPage>
  );
}

function Detail({ title, color, start_date_time, end_date_time, description, action_by }: CalendarEvent) {
  const { clock } = useServerTime();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.head}>
        <View style={[styles.swatch, { backgroundColor: color }]} />
        <MyText style={styles.title} role="heading">
          {title}
        </MyText>
      </View>
      <View style={styles.times}>
        <Time label="From:" text={clock(start_date_time, pattern)} />
        <Time label="To:" text={clock(end_date_time, pattern)} />
      </View>
      {!!description && (
        <View>
          <MyText type="M" color={colors.golden}>
            Description:
          </MyText>
          <HeadingWebview html={description} hasFrames={action_by !== 'member_user'} />
        </View>
      )}
    </ScrollView>
  );
}

const pattern = 'YYYY-MM-DD hh:mm A';

const Time = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.time}>
    <MyText type="M" color={colors.golden} style={styles.label}>
      {label}
    </MyText>
    <MyText style={styles.clock}>{text}</MyText>
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', paddingTop: 10, paddingBottom: 5 },
  content: { padding: theme.gaps.sides, paddingBottom: 40, gap: 20 },
  head: { flexDirection: 'row', gap: 12 },
  swatch: { width: 20, height: 20, borderRadius: 10, borderWidth: 1, borderColor: colors.silver },
  title: { ...theme.main.title, flex: 1, fontSize: 18, lineHeight: 24, marginTop: -2 },
  times: { gap: 8, padding: 15, borderRadius: 10, backgroundColor: colors.boxColor },
  time: { flexDirection: 'row' },
  label: { minWidth: 50, marginRight: 10 },
  clock: { flex: 1 },
});
