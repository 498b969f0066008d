import { openScreen } from '@/core/navigation';
import { call } from '@/core/server';

import { meditationCategories } from '../api';
import { LibraryPage } from '../parts/LibraryPage';
import { SessionCard } from '../parts/SessionCard';

/** The member chooses a kind of meditation. */
export const MeditationCategories = () => (
  <LibraryPage
    title="Meditation"
    load={() => call(meditationCategories, undefined)}
    rows={reply => reply.meditation_category}
    keyOf={category => category.meditation_category_slug}
    emptyLabel="No Meditations"
    renderRow={category => {
      const { meditation_category_slug: slug, title, image } = category;
      return (
        <SessionCard
          record={category}
          image={image?.thumbnail_1}
          onPress={() => openScreen('meditationList', { slug, title })}
        />
      );
    }}
  />
);
