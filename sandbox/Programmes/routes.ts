import { digits, oneOf, text } from '../server/fields.ts';
import { member, Refusal } from '../server/routes.ts';
import { newId } from '../server/world.ts';
import {
  completed,
  find,
  findLesson,
  findProgramme,
  inCatalogue,
  listed,
  membership,
  notes,
  programmes,
  withProgress,
} from './store.ts';

member(
  'GET',
  'api/program/program_listing/client',
  {
    query: {
      page: digits,
      limit: digits,
      program_type: oneOf('all', 'locked', 'unlocked'),
      search_text: text,
    },
  },
  ({ world, query }) => {
    const type = query['program_type'];
    const fitting = programmes(world)
      .map(one => inCatalogue(world, one))
      .filter(one => type === 'all' || one.program_lock_status === (type === 'locked'));
    const from = Number(query['page']) * Number(query['limit']);
    return {
      program: fitting.slice(from, from + Number(query['limit'])),
      total_program_count: fitting.length,
    };
  },
);

member('GET', 'api/program/get_program/:slug', {}, ({ world, member: self, params }) => {
  const programme = findProgramme(world, params['slug']);
  const { lessons, modules, recordings, heldFor: _days, ...stored } = programme;
  const { program_document, program_review, program_section, study_session, ...program } = stored;
  return {
    program: { ...withProgress(world, self, program), ...membership(world, programme) },
    lesson: lessons.map(listed),
    recording_list: recordings,
    program_document,
    program_review,
    program_module: modules,
    study_session,
    program_section: program_section?.map(section => withProgress(world, self, section)),
  };
});

member('GET', 'api/program/view_or_watch/count/:slug', { query: { type: oneOf('view') } }, () => {});

member('GET', 'api/lesson/lesson_list_by_program_module/:slug', {}, ({ world, member: self, params }) => {
  const isWanted = (one: { program_module_slug: string }) => one.program_module_slug === params['slug'];
  const programme = find(programmes(world), ({ modules }) => modules.some(isWanted), 'module');
  const module = find(programme.modules, isWanted, 'module');
  return {
    program_module: withProgress(world, self, module),
    program: { program_slug: programme.program_slug, ...membership(world, programme) },
    lesson: programme.lessons.filter(one => one.module === module._id).map(listed),
  };
});

member('GET', 'api/lesson/:slug', {}, ({ world, member: self, params }) => {
  const { programme, lesson } = findLesson(world, params['slug']);
  const { recordings = [], documents = [], module: _module, ...detail } = lesson;
  const { program_lock_status, purchase_date_time } = membership(world, programme);
  const key = `${self._id}/${lesson.lesson_slug}`;
  return {
    lesson: {
      ...withProgress(world, self, detail),
      lesson_completion_status: completed(world).has(key),
    },
    program_lock_status,
    program_purchase_date: purchase_date_time,
    recording_list: programme.recordings.filter(one => recordings.includes(one.recording_slug)),
    document_list: programme.program_document?.filter(({ _id }) => documents.includes(_id)) ?? [],
    notes_list: notes(world).get(key) ?? [],
  };
});

member('PUT', 'api/lesson/complete/:slug', {}, ({ world, member: self, params }) => {
  const key = `${self._id}/${findLesson(world, params['slug']).lesson.lesson_slug}`;
  if (!completed(world).delete(key)) completed(world).add(key);
});

member(
  'POST',
  'api/lesson_note',
  { body: { program_slug: text, lesson_slug: text, lesson_note: text } },
  ({ world, member: self, body }) => {
    const { programme, lesson } = findLesson(world, body['lesson_slug']);
    if (programme.program_slug !== body['program_slug'])
      throw new Refusal(422, 'This lesson is part of another programme');
    const key = `${self._id}/${lesson.lesson_slug}`;
    const lesson_note = {
      _id: newId('note'),
      lesson_note: String(body['lesson_note']),
      updatedAt: world.now().toISOString(),
    };
    notes(world).set(key, [...(notes(world).get(key) ?? []), lesson_note]);
    return { lesson_note };
  },
);

/** The list that holds one of the member's own notes. */
const ownNotes = (world: Parameters<typeof notes>[0], memberId: string, id: string | undefined) => {
  for (const [key, list] of notes(world))
    if (key.startsWith(`${memberId}/`) && list.some(({ _id }) => _id === id)) return { key, list };
  throw new Refusal(404, 'This note is no longer there');
};

member(
  'PUT',
  'api/lesson_note/:id',
  { body: { lesson_note: text } },
  ({ world, member: self, params, body }) => {
    const { key, list } = ownNotes(world, self._id, params['id']);
    const lesson_note = {
      _id: params['id'] ?? '',
      lesson_note: String(body['lesson_note']),
      updatedAt: world.now().toISOString(),
    };
    notes(world).set(
      key,
      list.map(one => (one._id === lesson_note._id ? lesson_note : one)),
    );
    return { lesson_note };
  },
);

member('DELETE', 'api/lesson_note/:id', {}, ({ world, member: self, params }) => {
  const { key, list } = ownNotes(world, self._id, params['id']);
  notes(world).set(
    key,
    list.filter(({ _id }) => _id !== params['id']),
  );
});
