import type { PictureSizes } from '@/core/records/mission';
import type { Film, Lesson } from '@/core/records/programme';

/** What the lock rule reads of a programme. */
export type Membership = {
  /** True: the member does not hold the programme. */
  program_lock_status?: boolean;
  /** When the member got it. */
  purchase_date_time?: string | null;
};

export type Programme = Film &
  Membership & {
    _id: string;
    program_slug: string;
    title?: string;
    short_description?: string;
    no_of_lesson?: number;
    program_images?: PictureSizes;
    /** HTML */
    detailed_description?: string;
    audio_file?: string;
    /** What a member who does not hold it sees and reads. */
    locked_program_info?: { video_url?: string; image?: string; detailed_description?: string };
    /** One entry for each kind of tab; its place in the list says which. */
    program_configration?: TabSetting[];
  };

/** Whether a tab shows, its title and its place, under names that differ from tab to tab. */
export type TabSetting = { order?: number } & Record<string, string | number | boolean | undefined>;

export type RecordingItem = {
  _id: string;
  title?: string;
  short_description?: string;
  recording_image?: PictureSizes;
  recording_slug: string;
};

export type DocumentItem = {
  _id: string;
  title?: string;
  detailed_description?: string;
  document_thumbnail?: string;
  /** "image" for a picture; anything else is a file. */
  document_type?: string;
  document_file_url?: string;
  document_images_url?: PictureSizes;
};

export type ProgrammeReview = {
  _id: string;
  /** "image", "video" or another one, which shows neither. */
  review_type?: string;
  review_images_url?: PictureSizes;
  review_file_url?: string;
  client_name?: string;
  short_description?: string;
};

export type ProgrammeModule = Film & {
  _id: string;
  title?: string;
  short_description?: string;
  program_images?: PictureSizes;
  program_module_slug: string;
  audio_file?: string;
  /** HTML */
  detailed_description?: string;
};

export type StudySession = {
  _id?: string;
  title?: string;
  short_description?: string;
  image?: PictureSizes;
  study_session_slug: string;
};

/** A tab of a programme with a text and a film of its own. */
export type ProgrammeSection = Film & {
  _id: string;
  title?: string;
  section_slug: string;
  /** HTML */
  detailed_description?: string;
  button_text?: string;
  button_url?: string;
};

export type ProgrammeReply = {
  program: Programme;
  lesson?: Lesson[];
  recording_list?: RecordingItem[];
  program_document?: DocumentItem[];
  program_review?: ProgrammeReview[];
  program_module?: ProgrammeModule[];
  study_session?: StudySession[];
  program_section?: ProgrammeSection[];
};

export type LessonNote = { _id: string; lesson_note?: string; updatedAt?: string };

export type LessonDetail = Lesson &
  Film & {
    lesson_completion_status?: boolean;
    /** The address of its film. */
    landing_lesson_video_url?: string;
    audio_file?: string | null;
    /** HTML */
    detailed_description?: string;
    is_chat_enable?: boolean;
    /** Recordings, documents, notes. */
    lesson_configration?: TabSetting[];
    question_configration?: {
      show_question?: boolean;
      is_show_qestion_all_time?: boolean;
      button_text?: string;
      /** Minutes of the film. */
      question_show_after?: number | string | null;
    };
  };

export type LessonReply = {
  lesson: LessonDetail;
  program_lock_status?: boolean;
  program_purchase_date?: string | null;
  recording_list?: RecordingItem[];
  document_list?: DocumentItem[];
  notes_list?: LessonNote[];
};

export type ModuleLessonsReply = {
  program_module: ProgrammeModule;
  program?: Membership & { program_slug: string };
  lesson?: Lesson[];
};

/** A study session, a meditation or a branded session: what their pages share. */
export type SessionRecording = Film & {
  _id: string;
  title?: string;
  short_description?: string;
  audio_recording?: string;
  /** HTML */
  detailed_description?: string;
};

export type StudyRecording = SessionRecording & {
  study_session_recording_slug: string;
  session_recording_images?: PictureSizes;
};

export type MeditationCategory = {
  meditation_category_slug: string;
  title?: string;
  short_description?: string;
  image?: PictureSizes;
};

export type Meditation = SessionRecording & {
  meditation_slug: string;
  image?: PictureSizes;
  meditation_category?: { title?: string };
};

export type OrivelSession = { _id: string; title?: string; short_description?: string; image?: PictureSizes };

export type OrivelSessionRecording = SessionRecording & {
  orivel_session_recording_slug: string;
  session_recording_images?: PictureSizes;
  orivel_session?: { _id: string; title?: string };
};
