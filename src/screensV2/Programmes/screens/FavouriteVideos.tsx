import { openScreen } from '@/core/navigation';
import { call } from '@/core/server';

import { favouriteVideos } from '../api';
import { LibraryPage } from '../parts/LibraryPage';
import { SessionCard } from '../parts/SessionCard';

/** The member finds the episodes that they have marked as favourites. */
export const FavouriteVideos = () => (
  <LibraryPage
    title="Favourite Videos"
    load={() => call(favouriteVideos, undefined)}
    rows={reply => reply.favorite_video}
    keyOf={({ _id, series_video: video }) => _id ?? video._id ?? `${video.title} ${video.video_url}`}
    emptyLabel="Videos Not Found"
    renderRow={({ series_video: video }) => (
      <SessionCard
        record={video}
        image={video.thumbnail?.thumbnail_1}
        onPress={() => openScreen('featureVideo', { video })}
      />
    )}
  />
);
