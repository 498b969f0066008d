import type { SalePage } from '../records';
import { WidePicture } from './WidePicture';

type Props = { page: SalePage; onOpen: (address: string) => unknown };

/** What is on sale, above the comments of a chat. */
export const ChatBanner = ({ page: { link, link_image }, onOpen }: Props) => (
  <WidePicture image={link_image} label="Find out more" onPress={link ? () => onOpen(link) : undefined} />
);
