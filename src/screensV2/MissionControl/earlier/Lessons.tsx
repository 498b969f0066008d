import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ProgressImage } from '@/components/images/ProgressImage';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { showAlert } from '@/core/feedback';
import { openScreen } from '@/core/navigation';
import { theme } from '@/core/theme';

import { getProgramTitle, openProgramme, selectVideo } from './lessonRules';
import { Panel } from './Panel';
import type { DashboardLesson, EarlierData } from './records';

/** The lessons of the member's programme, below its film. */
export function Lessons({ data, lockText = '' }: { data: EarlierData; lockText?: string }) {
  const { lessons = [] } = data;
  const { video, image } = selectVideo(data);
  const open = (lesson: DashboardLesson) => {
    const programme = openProgramme(data, lesson);
    if (!programme) return showAlert('Alert', lockText);
    openScreen('LessonDetail', { lesson, lessonsArray: lessons, programSlug: programme.program_slug });
  };
  return (
    <View>
      {!!video && (
        <View style={styles.media}>
          <VideoPlayer url={video} vimeoIn="frame" size={{ height: 250, borderRadius: 5 }} />
        </View>
      )}
      {!!image && (
        <ProgressImage source={{ uri: Imagesdomain + image }} style={[styles.media, styles.picture]} />
      )}
      {lessons.length > 0 && (
        <Panel title={getProgramTitle(data)}>
          <ScrollView nestedScrollEnabled style={styles.list}>
            {lessons.map(lesson => (
              <Touchable key={lesson._id} style={styles.row} onPress={() => open(lesson)}>
                <ProgressImage
                  source={{ uri: Imagesdomain + (lesson.lesson_images?.thumbnail_3 ?? '') }}
                  style={styles.round}
                />
                <View style={styles.texts}>
                  <MyText fontSize={13}>{lesson.title}</MyText>
                  <MyText style={theme.main.miniDesc} numberOfLines={2}>
                    {lesson.short_description}
                  </MyText>
                </View>
              </Touchable>
            ))}
          </ScrollView>
        </Panel>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  media: { marginTop: 10 },
  picture: { height: 250, borderRadius: 10 },
  list: { maxHeight: 500 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  round: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1 },
});
