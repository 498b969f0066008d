import type { PictureSizes } from './mission';

/** A video that explains a part of the programme. */
export type HelpVideo = {
  _id?: string;
  title?: string;
  short_description?: string;
  /** HTML */
  detailed_description?: string;
  image?: PictureSizes;
  video_url?: string;
};
