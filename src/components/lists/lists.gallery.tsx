import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { LessonView } from '@/components/cards/LessonView';
import type { GalleryPages } from '@/components/gallery/samples';
import { MyText } from '@/components/text/MyText';
import { usePagedList } from '@/core/lists/usePagedList';
import type { Reply } from '@/core/server';
import { colors } from '@/core/theme';

import { PagedList } from './PagedList';

type Lesson = { _id: string; title: string; description: string; duration: string };
type Page = { rows: Lesson[]; pages: number };

const texts = [
  'Breathe in, count to four, and write down what comes.',
  'Why do we put off what matters most to us? Three members tell what changed for them, and which small step each of them took on the first morning. Bring a pen and a quiet half hour.',
  'A short one.',
];
const people = ['maya', 'arjun', 'elena', 'daniel', 'sofia'];
const lessons = Array.from({ length: 2000 }, (_, i) => ({
  _id: `lesson-${i}`,
  title: `Lesson ${i + 1}${i % 4 === 0 ? ': how to begin again after a week in which nothing went to plan' : ''}`,
  description: texts[i % 3] ?? '',
  duration: `00:${String(5 + (i % 50)).padStart(2, '0')}:00`,
}));

/** Answers from memory, or refuses as a member of the team has chosen. */
function useServer(pageSize: number, count = lessons.length) {
  const [failing, setFailing] = useState<'nothing' | 'everything' | 'later pages'>('nothing');
  const load = async (page: number): Promise<Reply<Page>> => {
    await new Promise(resolve => setTimeout(resolve, 300));
    if (failing === 'everything' || (failing === 'later pages' && page > 0))
      return { code: 500, message: 'The lessons are on a break' };
    const rows = lessons.slice(0, count).slice(page * pageSize, (page + 1) * pageSize);
    return { code: 200, message: '', rows, pages: Math.ceil(count / pageSize) };
  };
  return { load, failing, setFailing };
}

function Paged() {
  const { load, failing, setFailing } = useServer(10, 35);
  const list = usePagedList({
    of: 'lessons',
    load,
    rows: reply => reply.rows,
    pages: reply => reply.pages,
  });
  return (
    <View style={styles.fill}>
      <View style={styles.choices}>
        {(['nothing', 'everything', 'later pages'] as const).map(what => (
          <NewSimpleButton
            key={what}
            title={`Refuse ${what}`}
            fitToContent
            fontSize={12}
            opacity={failing === what ? 1 : 0.5}
            onPress={() => setFailing(what)}
          />
        ))}
      </View>
      <PagedList
        list={list}
        header={<MyText>Lessons: {list.rows.length}</MyText>}
        renderRow={lesson => <LessonView {...lesson} />}
      />
    </View>
  );
}

function Empty() {
  const { load } = useServer(10, 0);
  const list = usePagedList({ of: 'none', load, rows: reply => reply.rows, pages: reply => reply.pages });
  return <PagedList list={list} emptyLabel={'No Chat Found\nPull Down to retry'} renderRow={() => null} />;
}

function Failing() {
  const { load } = useServer(10);
  const hasFailed = useRef(false);
  const list = usePagedList<Page, Lesson>({
    of: 'failing',
    load: async page => {
      if (hasFailed.current) return load(page);
      hasFailed.current = true;
      return { code: 500, message: 'The lessons are on a break' };
    },
    rows: reply => reply.rows,
    pages: reply => reply.pages,
  });
  return <PagedList list={list} renderRow={lesson => <LessonView {...lesson} />} />;
}

function Endless() {
  const { load } = useServer(2000);
  const list = usePagedList({ of: 'all', load, rows: reply => reply.rows, pages: reply => reply.pages });
  return (
    <PagedList
      list={list}
      renderRow={(lesson, i) => (
        <LessonView {...lesson} imageUrl={`people/${people[i % 5]}.jpg`} onPress={() => {}} />
      )}
    />
  );
}

/** What the lesson cards are measured against. */
function Plain() {
  const { load } = useServer(2000);
  const list = usePagedList({ of: 'all', load, rows: reply => reply.rows, pages: reply => reply.pages });
  return (
    <PagedList
      list={list}
      tabIndex={0} // nothing in its rows takes the keyboard
      renderRow={lesson => <Text style={styles.plain}>{lesson.title}</Text>}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  choices: { flexDirection: 'row', flexWrap: 'wrap' },
  plain: { height: 110, color: colors.white },
});

export const pages: GalleryPages = {
  pagedList: Paged,
  emptyList: Empty,
  failingList: Failing,
  lessonList: Endless,
  plainList: Plain,
};
