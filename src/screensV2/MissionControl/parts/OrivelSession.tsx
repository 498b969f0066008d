import { decodeHTML } from 'entities';
import { View } from 'react-native';

import { LessonView2 } from '@/components/cards/LessonView2';
import { openScreen } from '@/core/navigation';
import type { OrivelSessionRecording } from '@/screensV2/Programmes';

import { SectionHeader } from './SectionHeader';
import { strip } from './StripCard';

/** Recordings of the programme's sessions. */
export const OrivelSession = ({ list }: { list: OrivelSessionRecording[] }) => (
  <View style={strip.section}>
    <SectionHeader
      title="ORIVEL SESSION"
      onViewAll={() => openScreen('orivelSessionList', { showBack: true })}
    />
    {list.map(recording => {
      const { _id, orivel_session: session, orivel_session_recording_slug: id } = recording;
      const title = decodeHTML(recording.title ?? '');
      return (
        <LessonView2
          key={_id}
          categoryTitle={decodeHTML(session?.title ?? '')}
          onCategoryPress={() => session && openScreen('orivelSession', session)}
          title={title}
          numberOfTitleLines={2}
          description={recording.short_description}
          imageUrl={recording.session_recording_images?.thumbnail_3}
          onPress={() => openScreen('orivelSessionDetail', { id, title })}
          mt={10}
          marginHorizontal={0}
        />
      );
    })}
  </View>
);
