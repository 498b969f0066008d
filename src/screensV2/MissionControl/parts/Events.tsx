import { ScrollView, View } from 'react-native';

import { Rows } from '@/components/lists/Row';
import { openScreen } from '@/core/navigation';
import type { UpcomingEventPage } from '@/core/records/eventPage';

import { BuyButton } from './BuyButton';
import { SectionHeader } from './SectionHeader';
import { StripCard, strip } from './StripCard';

/** The events that can be booked, side by side. */
export const Events = ({ list }: { list: UpcomingEventPage[] }) => (
  <View style={strip.section}>
    <SectionHeader title="UPCOMING EVENTS" onViewAll={() => openScreen('upcomingEventList')} />
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={strip.row}
      contentContainerStyle={strip.cards}
    >
      <Rows rows={list}>
        {event => {
          const { title, short_description, banner_image } = event.mission_control_settings ?? {};
          return (
            <StripCard
              title={title}
              description={short_description}
              picture={banner_image}
              onPress={() => openScreen('upcomingEventDetail', { event })}
            >
              <BuyButton event={event} />
            </StripCard>
          );
        }}
      </Rows>
    </ScrollView>
  </View>
);
