import type { ProgrammeRecording } from '../../src/core/records/programme.ts';
import type {
  LessonDetail,
  Programme,
  ProgrammeModule,
  ProgrammeReply,
} from '../../src/screensV2/Programmes/records.ts';

export type StoredLesson = LessonDetail & {
  /** The module that it belongs to. */
  module?: string;
  /** What lies beside it. */
  recordings?: string[];
  documents?: string[];
};

/** What differs between members is worked out when one asks: the lock, the date, what was watched. */
export type StoredProgramme = Omit<Programme, 'program_lock_status' | 'purchase_date_time' | 'no_of_lesson'> &
  Pick<ProgrammeReply, 'program_document' | 'program_review' | 'program_section' | 'study_session'> & {
    /** Days since its members joined; nobody holds a programme without it. */
    heldFor?: number;
    lessons: StoredLesson[];
    modules: ProgrammeModule[];
    recordings: StoredRecording[];
  };

export type StoredRecording = ProgrammeRecording & { recording_slug: string };
