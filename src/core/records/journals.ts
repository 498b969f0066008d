import type { PictureSizes } from './mission';

/** A category that the member has made. Names and texts hold HTML character references. */
export type AffirmationCategory = {
  category_slug: string;
  name: string;
  description?: string;
  image?: PictureSizes;
};

/** A dated moment with its pictures. */
export type MagicMoment = {
  moment_slug: string;
  moment_title: string;
  moment_description: string;
  /** An ISO text in lists, "31 January 2027" in the detail. */
  moment_date: string;
  moment_image?: PictureSizes[];
};
