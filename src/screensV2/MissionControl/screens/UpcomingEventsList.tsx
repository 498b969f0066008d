import { StyleSheet } from 'react-native';

import { PictureCard } from '@/components/cards/PictureCard';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { PagedList } from '@/components/lists/PagedList';
import { Imagesdomain } from '@/core/config';
import { usePagedList } from '@/core/lists/usePagedList';
import { openScreen } from '@/core/navigation';
import { announceChange } from '@/core/pages/changes';
import type { UpcomingEventPage } from '@/core/records/eventPage';
import { call, succeeded } from '@/core/server';

import { upcomingEvents } from '../api';
import { BuyButton } from '../parts/BuyButton';
import { usePurchases } from '../purchases';

/** All events that the member can book. */
export function UpcomingEventsList() {
  const list = usePagedList({
    of: 'upcoming events',
    load: () => call(upcomingEvents, undefined),
    rows: reply => reply.data,
    pages: () => 1,
  });
  usePurchases(async () => {
    const reply = await call(upcomingEvents, undefined);
    if (!succeeded(reply)) return undefined;
    const { data = [] } = reply;
    list.change(() => data);
    return data;
  });
  const pull = () => {
    announceChange('eventPage'); // the home beneath shows them, too
    return list.refresh();
  };
  return (
    <RootView hideCart>
      <Header text="Upcoming Events" hideProfile />
      <PagedList
        shape="card"
        isGrid
        list={{ ...list, refresh: pull }}
        renderRow={event => <EventCard event={event} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </RootView>
  );
}

function EventCard({ event }: { event: UpcomingEventPage }) {
  const { title, short_description, banner_image } = event.mission_control_settings ?? {};
  return (
    <PictureCard
      picture={banner_image && Imagesdomain + banner_image}
      title={title}
      text={short_description}
      holdsButtons
      onPress={() => openScreen('upcomingEventDetail', { event })}
    >
      <BuyButton event={event} />
    </PictureCard>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 30 } });
