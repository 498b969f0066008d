import { decodeHTML } from 'entities';
import { useEffect, useState } from 'react';

import { showAlert } from '@/core/feedback';
import { draftOf } from '@/core/forms/drafts';
import { call, type Failure, succeeded } from '@/core/server';
import { useOnce } from '@/core/turns/useOnce';

import { addNote, deleteNote, updateNote } from '../api';
import type { LessonNote, LessonReply } from '../records';
import type { LessonRecord } from './useLesson';

type Draft = {
  text: string;
  /** The note that it changes; none for a new one. */
  id?: string;
  /** A new note that was being written before that. */
  before?: string;
  /** The new note has left without an answer: those that were there before it. */
  known?: string[];
};

const complain = (reply: Failure) => {
  const reason = reply.error || reply.message;
  const isOffline = reply.code === 'ERR_NETWORK';
  showAlert('Alert', isOffline ? 'Could not Add note, Please check your internet connection!' : reason);
};

/** The member's notes on a lesson. What is being written stays on the device until the server has it. */
export function useLessonNotes(programSlug: string, lesson: LessonRecord) {
  const { record, slug } = lesson;
  const [draft, setDraft] = useState<Draft>({ text: '' });
  const { running, once } = useOnce<'note'>();
  const kept = draftOf<Draft>(`lesson-note/${slug}`);

  useEffect(() => {
    let isThere = true;
    void draftOf<Draft>(`lesson-note/${slug}`)
      .read()
      .then(found => isThere && found && setDraft(now => (now.text ? now : found)));
    return () => {
      isThere = false;
    };
  }, [slug]);

  const write = (next: Draft) => {
    setDraft(next);
    kept.keep(next.text || next.id ? next : undefined);
  };
  const cancel = () => write({ text: draft.before ?? '' });
  const edit = (change: (notes: LessonNote[]) => LessonNote[]) =>
    lesson.change(reply => ({ ...reply, notes_list: change(reply.notes_list ?? []) }));

  const AddNewNote = async () => {
    const known = draft.known ?? record?.notes_list?.map(({ _id }) => _id) ?? [];
    // Perhaps only the answer was lost: the note must not be added twice, also when the app was closed meanwhile
    const hasArrived = async () => {
      await lesson.recheck();
      return isAmong(lesson.current(), draft.text, new Set(known));
    };
    if (draft.known && (await hasArrived())) return cancel();
    kept.keep({ ...draft, known });
    const reply = await call(addNote, {
      program_slug: programSlug,
      lesson_slug: slug,
      lesson_note: draft.text,
    });
    if (succeeded(reply)) {
      edit(notes => [...notes, reply.lesson_note]);
      return cancel();
    }
    const isLost = reply.code === 'ERR_NETWORK';
    if (isLost && (await hasArrived())) return cancel();
    write({ ...draft, known: isLost ? known : undefined });
    complain(reply);
  };

  const UpdateNote = async (id: string) => {
    const reply = await call(updateNote, { id, lesson_note: draft.text });
    if (!succeeded(reply)) return complain(reply);
    edit(notes => notes.map(note => (note._id === id ? reply.lesson_note : note)));
    cancel();
  };

  const DeleteNote = async (id: string) => {
    const reply = await call(deleteNote, id);
    if (!succeeded(reply)) return complain(reply);
    edit(notes => notes.filter(note => note._id !== id));
    if (draft.id === id) cancel();
  };

  return {
    notes: record?.notes_list ?? [],
    draft,
    isBusy: running !== undefined,
    write: (text: string) => write({ ...draft, text }),
    edit: ({ _id: id, lesson_note = '' }: LessonNote) =>
      write({ id, text: decodeHTML(lesson_note), before: draft.id ? draft.before : draft.text }),
    cancel,
    addNotes: () => {
      const { text, id } = draft;
      if (text === '') return showAlert('Alert', 'must add some notes!');
      return once('note', () => (id ? UpdateNote(id) : AddNewNote()));
    },
    DeleteNoteAlert: (id: string) =>
      showAlert('Confirmation', 'Are you sure you want to delete this note?', [
        { text: 'Cancel' },
        { text: 'Agree', onPress: () => void once('note', () => DeleteNote(id)) },
      ]),
  };
}

const isAmong = (reply: LessonReply | undefined, text: string, known: Set<string>) =>
  reply?.notes_list?.some(
    ({ _id, lesson_note = '' }) => !known.has(_id) && decodeHTML(lesson_note).trim() === text.trim(),
  );

export type LessonNotes = ReturnType<typeof useLessonNotes>;
