import type { PictureSizes } from './mission';

/** A film of a record, with how far the member has watched it. */
export type Film = {
  video_url?: string;
  /** Seconds. */
  total_video_duration?: number | string;
  video_duration?: number | string;
};

/** A lesson as lists carry it. */
export type Lesson = {
  _id: string;
  lesson_slug: string;
  /** With character references. */
  title?: string;
  short_description?: string;
  lesson_images?: PictureSizes;
  /** Hours, minutes and seconds with colons between them; all zero when none is set. */
  lesson_duration?: string;
  /** Closed to members who do not hold the programme. */
  locked?: boolean;
  /** The day of the membership on which it opens. */
  access_after_days?: number;
  /** Says why it is locked. */
  lock_statement?: string;
};

/** A recording of a programme, a lesson or the vault. */
export type ProgrammeRecording = Film & {
  _id: string;
  title?: string;
  short_description?: string;
  /** HTML */
  detailed_description?: string;
  audio_recording?: string;
  /** "05 January, 2027" */
  recording_date?: string;
  recording_image?: PictureSizes;
  /** Vault recordings name their programme here, the consultants' ones in `program`. */
  program_info?: { title?: string };
  program?: { title?: string };
  vault_category?: { vault_title?: string };
};

/** An episode of a series. */
export type SeriesVideo = {
  _id?: string;
  title?: string;
  short_description?: string;
  thumbnail?: PictureSizes;
  video_url?: string;
  series_category?: { title?: string };
  /** Its season and episode. */
  season_statement?: string;
};
