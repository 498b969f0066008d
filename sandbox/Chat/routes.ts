import { digits, type Fields, maybe, oneOf, text } from '../server/fields.ts';
import { member, Refusal } from '../server/routes.ts';
import { keepFile } from '../server/uploads.ts';
import {
  chatBetween,
  chatOf,
  chats,
  partnerId,
  profileOf,
  type StoredChat,
  threadFor,
  unreadMessages,
} from './store.ts';

const pageSize = 20;
const newestOf = ({ messages }: StoredChat) => messages.at(-1)?.createdAt ?? '';

member(
  'POST',
  'api/chat/chat_with_event/list',
  { body: { search_text: text } },
  ({ world, live, member: self, body }) => {
    const wanted = String(body['search_text']).toLowerCase();
    const isWanted = (chat: StoredChat) => {
      const { first_name, last_name } = profileOf(world, live, partnerId(chat, self._id));
      return `${first_name} ${last_name}`.toLowerCase().includes(wanted);
    };
    const own = chats(world).filter(({ members }) => members.includes(self._id));
    return {
      chat: own
        .filter(isWanted)
        .toSorted((a, b) => newestOf(b).localeCompare(newestOf(a)))
        .map(chat => threadFor(world, live, chat)),
      total_unread_chats: unreadMessages(world, self._id),
    };
  },
);

member(
  'GET',
  'api/chat/list_message/:id',
  { query: { before: maybe(text) } },
  ({ world, live, member: self, params, query }) => {
    const chat = chatOf(world, self._id, params['id']);
    if (!chat) throw new Refusal(404, 'This conversation does not exist');
    // What the server has held back, its author alone sees
    const seen = chat.messages.filter(one => one.sender_id === self._id || !one.restricted_message);
    const end = query['before'] ? seen.findIndex(({ _id }) => _id === query['before']) : seen.length;
    const page = seen.slice(Math.max(0, end - pageSize), end);
    return {
      message: page,
      count: end,
      load_more: `api/chat/list_message/${chat._id}?before=${page[0]?._id}`,
      member: profileOf(world, live, partnerId(chat, self._id)),
    };
  },
);

member('GET', 'api/chat/read_message/:id', {}, ({ world, member: self, params }) => {
  const chat = chatOf(world, self._id, params['id']);
  if (!chat) throw new Refusal(404, 'This conversation does not exist');
  chat.unread[self._id] = 0;
});

member('GET', 'api/chat/check_chat_existing/:id', {}, ({ world, live, member: self, params }) => {
  const other = params['id'] ?? '';
  const chat = chatBetween(world, self._id, other);
  return {
    is_chat_exist: !!chat,
    chat: chat && threadFor(world, live, chat),
    user_info: profileOf(world, live, other),
  };
});

const fieldsOf = (given: Record<string, unknown>): Fields =>
  given['file_type'] ? { file_type: oneOf('audio') } : { width: digits, height: digits };

member(
  'POST',
  'app/update_image_on_s3_for_chat/',
  { hasFiles: true, body: fieldsOf },
  ({ world, files: [file], body }) => {
    const isFitting = file?.type.startsWith(body['file_type'] ? 'audio/' : 'image/');
    if (!file || !isFitting) throw new Refusal(422, 'This file can not be sent');
    return { image_path: keepFile(world, file) };
  },
);
