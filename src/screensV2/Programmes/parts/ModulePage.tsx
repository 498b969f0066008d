import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { Shapes } from '@/components/states/Shapes';
import { openScreen } from '@/core/navigation';

import type { ModuleRecord } from '../hooks/useModule';
import { CardList } from './CardList';
import { leave } from './leave';
import { lessonCards } from './lessonCards';

type Props = {
  page: ModuleRecord;
  /** What the pressed card said. */
  title?: string;
  /** The module's own film, sound and text, above the lessons. */
  children?: ReactElement;
};

/** The lessons of a module. */
export function ModulePage({ page, title, children }: Props) {
  const { record, state } = page;
  const lessons = record?.lesson ?? [];
  const cards = lessonCards(lessons, record?.program, lesson =>
    openScreen('LessonDetail', {
      lesson,
      lessonsArray: lessons,
      programSlug: record?.program?.program_slug ?? '',
    }),
  );
  return (
    <RootView>
      <Header text={record?.program_module.title ?? title} backfunction={children && leave} />
      {state === 'loading' ? (
        <Shapes shape="row" />
      ) : (
        <View style={styles.fill}>
          <CardList
            cards={cards}
            header={children}
            emptyLabel={record && !children ? 'No lessons yet!' : undefined}
            onRetry={state === 'failed' ? () => void page.reload() : undefined}
          />
        </View>
      )}
    </RootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
