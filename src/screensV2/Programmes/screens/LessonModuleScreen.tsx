import { StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { openScreen } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';

import { useModule } from '../hooks/useModule';
import { ModulePage } from '../parts/ModulePage';
import { Recording } from '../parts/Recording';

/** The member sees what a module of a programme is about, and opens its lessons. */
export function LessonModuleScreen({ route }: ScreenProps<'lessonModule'>) {
  const { slug, title } = route.params;
  const page = useModule(slug, { isCounted: true });
  const module = page.record?.program_module;
  return (
    <ModulePage page={page} title={title}>
      <View style={styles.head}>
        <NewGradientButton
          title="View Lessons"
          onPress={() => openScreen('moduleLessonList', { slug, title: module?.title ?? title })}
        />
        {module && (
          <Recording
            recording={{ ...module, audio_recording: module.audio_file }}
            type="program_pillars"
            playsOn
          />
        )}
      </View>
    </ModulePage>
  );
}

const styles = StyleSheet.create({ head: { padding: 10, gap: 15 } });
