import { VideoPlayer } from '@/components/media/VideoPlayer';

const size = { height: 250, borderRadius: 5 };

/** A video of a challenge; nothing where it has none. */
export const ChallengeVideo = ({ url }: { url?: string }) =>
  url ? <VideoPlayer url={url} vimeoIn="frame" size={size} /> : null;
