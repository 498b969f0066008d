import type { LocalFile } from '@/core/platform/upload';
import type { PictureSizes } from '@/core/records/mission';
import { endpoint, path } from '@/core/server';

import type { Department, HelpVideoCategory, SupportTicket, TicketFilter, TicketPage } from './records';

export const ticketsPerPage = 10;

/** The server itself names the path of each later page: `next`. */
export const ticketPage = endpoint<{ page?: number; next?: string; filter: TicketFilter }, TicketPage>({
  method: 'POST',
  asks: true,
  path: ({ page = 0, next }) =>
    next || path`api/support_ticket/get_filtered_list_support_ticket_v1?page=${page}&limit=${ticketsPerPage}`,
  body: ({ filter }) => ({ filter_by: filter }),
});

export const deleteTicket = endpoint<string>({
  method: 'DELETE',
  isRepeatable: true,
  path: id => path`api/support_ticket/trash_support_ticket/${id}`,
  body: () => ({}),
});

export const resolveTicket = endpoint<string>({
  path: id => path`api/support_ticket/close_support_ticket/${id}`,
  isRepeatable: true,
});

export const ticketDetail = endpoint<string, { support_ticket?: SupportTicket }>({
  needs: 'support_ticket',
  path: id => path`api/support_ticket/detail_support_ticket/${id}`,
});

export const departments = endpoint<void, { department?: Department[] }>({
  path: 'api/department/list_active_department',
});

type TicketFields = {
  subject: string;
  ticket_images: PictureSizes[];
  description: string;
  department: string;
};

export const addTicket = endpoint<TicketFields>({
  method: 'POST',
  isRepeatable: false,
  path: 'api/support_ticket/add_support_ticket',
});

export const editTicket = endpoint<{ id: string; fields: TicketFields }>({
  method: 'PUT',
  isRepeatable: true,
  path: ({ id }) => path`api/support_ticket/edit_support_ticket/${id}`,
  body: ({ fields }) => ({ ...fields, status: true }),
});

export const uploadAttachment = endpoint<{ image: LocalFile }, { image_path?: PictureSizes }>({
  method: 'POST',
  isRepeatable: true,
  path: 'api/support_ticket/upload_support_ticket_images',
  isUpload: true,
});

type CommentFields = { message: string; comment_image: PictureSizes[] };

export const addComment = endpoint<CommentFields & { support_ticket: string }>({
  method: 'POST',
  isRepeatable: false,
  path: 'api/support_ticket/add_support_ticket_comment',
});

export const editComment = endpoint<{ id: string; fields: CommentFields }>({
  method: 'PUT',
  isRepeatable: true,
  path: ({ id }) => path`api/support_ticket/edit_support_ticket_comment/${id}`,
  body: ({ fields }) => fields,
});

export const deleteComment = endpoint<string>({
  method: 'DELETE',
  isRepeatable: true,
  path: id => path`api/support_ticket/delete_support_ticket_comment/${id}`,
  body: () => ({}),
});

export const helpVideos = endpoint<void, { help_video_category?: HelpVideoCategory[] }>({
  path: 'api/help_video/list_help_videos_with_category_for_client',
});
