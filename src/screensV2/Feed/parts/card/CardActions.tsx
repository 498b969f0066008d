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
  const takesGratitude = hasGratitude(post);
  const gratitudes = takesGratitude ? post.gratitude_count : 0;
  const isAnswered = [post.like_count, gratitudes, post.comment_count].some(count => (count ?? 0) > 0);
  const thank = () =>
    isThanked ? showAlert('Alert', 'Already Given Gratitude') : feedActionApi('gratitude', post);
  return (
    <>
      {isAnswered && (
        <View style={styles.counts}>
          <Count
            icon={heart}
            color={colors.heart}
            count={post.like_count}
            what="likes"
            side="flex-start"
            onPress={() => handlers.toggleLikeListModal(post, 'like')}
          />
          <Count
            icon={hands}
            count={gratitudes}
            what="gratitudes"
            side="center"
            onPress={() => handlers.toggleLikeListModal(post, 'gratitude')}
          />
          <Count
            icon={commentIcon}
            count={post.comment_count}
            what="comments"
            side="flex-end"
            onPress={() => handlers.openCommentModal(post, false)}
          />
        </View>
      )}
      <View style={[styles.actions, { paddingHorizontal: takesGratitude ? 15 : '10%' }]}>
        <Action
          icon={isLiked ? heart : outline}
          color={isLiked ? colors.heart : colors.silver}
          label={isLiked ? 'Liked' : 'Like'}
          onPress={() => void feedActionApi(isLiked ? 'feedunlike' : 'feedlike', post)}
        />
        <Action icon={commentIcon} label="Comment" onPress={() => handlers.openCommentModal(post, true)} />
        {takesGratitude && (
          <Action
            icon={hands}
            label={isThanked ? 'Already Given' : 'Gratitude'}
            onPress={() => void thank()}
          />
        )}
      </View>
    </>
  );
}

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
  action: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, flexShrink: 1 },
  label: { flexShrink: 1 },
});
