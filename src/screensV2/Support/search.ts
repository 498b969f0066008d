import type { HelpVideoCategory } from './records';

/** The categories with the videos whose title holds the text; those without any are left out. */
export function findVideos(categories: HelpVideoCategory[], text: string) {
  const sought = text.trim().toLowerCase();
  return categories
    .map(({ _id, title = '', help_videos = [] }) => ({
      _id,
      title,
      data: help_videos.filter(video => (video.title ?? '').toLowerCase().includes(sought)),
    }))
    .filter(({ data }) => data.length > 0);
}
