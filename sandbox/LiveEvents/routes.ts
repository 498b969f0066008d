import { text } from '../server/fields.ts';
import { member, Refusal } from '../server/routes.ts';
import type { World } from '../server/world.ts';
import { portals } from './portals.ts';

member('GET', 'api/member/get_member_event/v1', {}, ({ world }) => ({
  member_kestrix_event: portals(world).map(
    ({ _id, title, short_description, images, locked = false, lock_configration }) => ({
      _id,
      title,
      short_description,
      images,
      locked,
      lock_configration,
    }),
  ),
}));

function openPortal(world: World, id: unknown) {
  const portal = portals(world).find(({ _id }) => _id === id);
  if (!portal || portal.locked) throw new Refusal(404, 'This portal is not open to you');
  return portal;
}

member('GET', 'api/member/get_member_event_detail_by_id/v1/:id', {}, ({ world, params }) => {
  const { categories, session_heading: _heading, ...portal } = openPortal(world, params['id']);
  return {
    is_member_free: 'paid',
    member_kestrix_event: {
      ...portal,
      kestrix_event_category: categories.map(({ videos: _videos, ...category }) => category),
    },
  };
});

member(
  'POST',
  'api/member/get_member_event_detail_for_member',
  { body: { kestrix_event_id: text, event_category_id: text } },
  ({ world, body }) => {
    const portal = openPortal(world, body['kestrix_event_id']);
    const { images, session_heading, categories_list_heading, is_purchase_link, link, link_image } = portal;
    const category = portal.categories.find(({ _id }) => _id === body['event_category_id']);
    if (!category) throw new Refusal(404, 'This part of the portal is no longer there');
    return {
      member_kestrix_event: {
        ...{ images, session_heading, categories_list_heading, is_purchase_link, link, link_image },
        categories: portal.categories.map(({ videos: _videos, ...one }) => one),
        kestrix_event_category: category,
        is_chat_enable: category.videos.some(video => video.is_chat_enable),
      },
    };
  },
);
