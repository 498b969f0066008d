import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { HeadingWebview } from '@/components/html/HeadingWebview';
import { UserImage } from '@/components/images/UserImage';
import { EntryMenu } from '@/components/sheets/EntryMenu';
import { MyText } from '@/components/text/MyText';
import type { PictureSizes } from '@/core/records/mission';
import { colors } from '@/core/theme';
import { useAges } from '@/core/time/useServerTime';

import { logoOf } from '../attachments';
import { isOwn, type SupportTicketComment } from '../records';
import { AttachmentTile } from './AttachmentTile';

type Props = {
  comment: SupportTicketComment;
  onAttachment: (attachment: PictureSizes) => void;
  /** Nothing once the ticket is resolved. */
  onEdit?: () => void;
  onDelete: () => void;
};

/** One message of the conversation: the staff's at the left, the member's own at the right. */
export function CommentBubble({ comment, onAttachment, onEdit, onDelete }: Props) {
  const { momentAge } = useAges();
  const { width } = useWindowDimensions();
  const { message, comment_image = [], action_user_info: author, updatedAt } = comment;
  const isMine = isOwn(comment);
  const color = isMine ? colors.black : colors.silver;
  const content = (
    <View style={[styles.bubble, isMine ? styles.mine : styles.theirs]}>
      {comment_image.map((attachment, i) => (
        <AttachmentTile
          key={`${i} ${attachment.thumbnail_1}`}
          attachment={attachment}
          style={{ height: logoOf(attachment) ? 120 : 150 }}
          onPress={() => onAttachment(attachment)}
        />
      ))}
      <HeadingWebview html={message} color={color} width={width * 0.75 - 20} hasFrames={!isMine} />
      <MyText fontSize={11} color={isMine ? colors.black : colors.grayText} align={isMine ? 'right' : 'left'}>
        {momentAge(updatedAt)}
      </MyText>
    </View>
  );
  return (
    <View style={[styles.row, isMine && styles.end]} role="article" aria-label={author?.action_name}>
      {isMine ? (
        <>
          <EntryMenu
            label="Options of the message"
            entries={{ ...(onEdit && { Edit: onEdit }), Delete: onDelete }}
          />
          {content}
        </>
      ) : (
        <>
          <UserImage image={author?.profile_image} name={author?.action_name} />
          <View style={styles.staff}>
            <MyText type="M" fontSize={12} color={colors.golden}>
              {author?.action_name}
            </MyText>
            {content}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 10, paddingVertical: 8 },
  end: { justifyContent: 'flex-end' },
  staff: { flex: 1, gap: 4, alignItems: 'flex-start' },
  bubble: { minWidth: '40%', maxWidth: '75%', padding: 10, gap: 6, borderRadius: 10 },
  mine: { backgroundColor: colors.silver1, borderBottomRightRadius: 2 },
  theirs: { maxWidth: '90%', backgroundColor: colors.boxColor, borderTopLeftRadius: 2 },
});
