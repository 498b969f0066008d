import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/states/Spinner';
import { MyText } from '@/components/text/MyText';
import { numFormatter } from '@/core/text';
import { colors } from '@/core/theme';

import type { FeedComment } from '../../records';
import { type CommentActions, CommentRow } from './CommentRow';

type Props = CommentActions & {
  comment: FeedComment;
  /** The comment or reply that the box is about. */
  markedId?: string;
  areRepliesLoading: boolean;
  onMoreReplies: () => void;
};

/** A comment with the replies loaded so far, and the way to more of them. */
export function CommentFamily({ comment, markedId, areRepliesLoading, onMoreReplies, ...actions }: Props) {
  const { child_comment: replies = [], child_comments_count = 0 } = comment;
  const missing = child_comments_count - replies.length;
  const more = areRepliesLoading ? (
    <Spinner size="small" color={colors.golden} style={styles.more} />
  ) : missing > 0 ? (
    <MyText type="M" fontSize={12} color={colors.golden} style={styles.more} onPress={onMoreReplies}>
      {replies.length > 0 ? 'View More Replies' : `View ${numFormatter(missing, 1)} Replies`}
    </MyText>
  ) : null;
  return (
    <View>
      <CommentRow comment={comment} isMarked={comment._id === markedId} {...actions}>
        {replies.length === 0 && more}
      </CommentRow>
      {replies.map((reply, i) => (
        <View key={reply._id} style={styles.reply}>
          <CommentRow comment={reply} isMarked={reply._id === markedId} {...actions}>
            {i === replies.length - 1 && more}
          </CommentRow>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  reply: { marginLeft: '12%' },
  more: { alignSelf: 'flex-start', minHeight: 20 },
});
