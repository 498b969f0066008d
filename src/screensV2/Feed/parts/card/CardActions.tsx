import { useEffect, useRef } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import commentIcon from '@/assets/icons/comment.png';
import hands from '@/assets/icons/gratitude.png';
import heart from '@/assets/icons/heart.png';
import outline from '@/assets/icons/heart_outline.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { numFormatter } from '@/core/text';
import { colors } from '@/core/theme';

import { feedActionApi } from '../../actions';
import { hasGratitude } from '../../menu';
import type { FeedPost } from '../../records';
import type { CardHandlers } from './handlers';

type Props = { post: FeedPost; handlers: CardHandlers };

/** How a post was received, and what the member can answer to it. */
export function CardActions({ post, handlers }: Props) {
  const { is_liked: isLiked, is_gratitude: isThanked } = post;
  // A press takes the post as it is by then: a like draws its own button anew, not all of them
  const now = useRef(post);
  useEffect(() => {
    now.current = post;
  }, [post]);
  const takesGratitude = hasGratitude(post);
  const gratitudes = takesGratitude ? post.gratitude_count : 0;
  const isAnswered = [post.like_count, gratitudes, post.comment_count].some(count => (count ?? 0) > 0);
  const showReactions = (tab: 'like' | 'gratitude') => handlers.toggleLikeListModal(now.current, tab);
  const showComments = () => handlers.openCommentModal(now.current, false);
  return (
    <>
      {isAnswered && (
        <Counts
          likes={post.like_count}
          gratitudes={gratitudes}
          comments={post.comment_count}
          onReactions={showReactions}
          onComments={showComments}
        />
      )}
      <View style={[styles.actions, takesGratitude ? styles.three : styles.two]}>
        <Action
          icon={isLiked ? heart : outline}
          color={isLiked ? colors.heart : colors.silver}
          label={isLiked ? 'Liked' : 'Like'}
          onPress={() => void feedActionApi(now.current.is_liked ? 'feedunlike' : 'feedlike', now.current)}
        />
        <Action
          icon={commentIcon}
          label="Comment"
          onPress={() => handlers.openCommentModal(now.current, true)}
        />
        {takesGratitude && (
          <Action
            icon={hands}
            label={isThanked ? 'Already Given' : 'Gratitude'}
            onPress={() => void thank(now.current)}
          />
        )}
      </View>
    </>
  );
}

const thank = (post: FeedPost) =>
  post.is_gratitude ? showAlert('Alert', 'Already Given Gratitude') : feedActionApi('gratitude', post);

type CountsProps = {
  likes?: number;
  gratitudes?: number;
  comments?: number;
  onReactions: (tab: 'like' | 'gratitude') => void;
  onComments: () => void;
};

const Counts = ({ likes, gratitudes, comments, onReactions, onComments }: CountsProps) => (
  <View style={styles.counts}>
    <Count
      icon={heart}
      color={colors.heart}
      count={likes}
      what="likes"
      side="flex-start"
      onPress={() => onReactions('like')}
    />
    <Count
      icon={hands}
      count={gratitudes}
      what="gratitudes"
      side="center"
      onPress={() => onReactions('gratitude')}
    />
    <Count icon={commentIcon} count={comments} what="comments" side="flex-end" onPress={onComments} />
  </View>
);

type CountProps = {
  icon: ImageSourcePropType;
  color?: string;
  count?: number;
  what: string;
  side: 'flex-start' | 'center' | 'flex-end';
  onPress: () => void;
};

/** A place of its own for each count, also while there is nothing to count. */
const Count = ({ icon, color = colors.silver, count = 0, what, side, onPress }: CountProps) => (
  <View style={[styles.place, { alignItems: side }]}>
    {count > 0 && (
      <Touchable style={styles.count} hitSlop={reach} aria-label={`${count} ${what}`} onPress={onPress}>
        <Icon source={icon} size={14} color={color} />
        <MyText color={colors.silver} fontSize={12}>
          {numFormatter(count, 1)}
        </MyText>
      </Touchable>
    )}
  </View>
);

type ActionProps = { icon: ImageSourcePropType; color?: string; label: string; onPress: () => void };

const Action = ({ icon, color = colors.silver, label, onPress }: ActionProps) => (
  <Touchable style={styles.action} onPress={onPress}>
    <Icon source={icon} size={14} color={color} />
    <MyText
      color={colors.silver}
      fontSize={12}
      numberOfLines={1}
      maxFontSizeMultiplier={1.3}
      adjustsFontSizeToFit
      style={styles.label}
    >
      {label}
    </MyText>
  </Touchable>
);

const reach = { top: 15, bottom: 15, left: 10, right: 10 };
const styles = StyleSheet.create({
  counts: {
    flexDirection: 'row',
    marginHorizontal: 15,
    height: 36,
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.tabDisbaleColor,
  },
  place: { flex: 1 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  actions: { flexDirection: 'row', justifyContent: 'space-between' },
  two: { paddingHorizontal: '10%' },
  three: { paddingHorizontal: 15 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, flexShrink: 1 },
  label: { flexShrink: 1 },
});
