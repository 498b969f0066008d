import { VideoError } from './VideoNotice';
import type { WatchedVideo } from './videoReport';

export type VimeoEmbedProps = {
  videoId: string;
  focused: boolean;
  watched?: WatchedVideo;
  onHalfWatched?: () => void;
};

/** Only a browser is kept from Vimeo's player pages: on phones one that can't be reached is a failure. */
export const VimeoEmbed: (props: VimeoEmbedProps) => React.ReactElement = () => <VideoError />;
