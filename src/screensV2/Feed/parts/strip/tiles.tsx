import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import arrow from '@/assets/icons/arrow_right.png';
import plus from '@/assets/icons/plus-simple.png';
import person from '@/assets/icons/user.png';
import { Touchable } from '@/components/buttons/Touchable';
import { ProgressImage } from '@/components/images/ProgressImage';
import { UserImage } from '@/components/images/UserImage';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { useCovered } from '@/core/platform/focus';
import { useApp } from '@/core/store';
import { colors } from '@/core/theme';
import { stripTints } from '@/core/theme/colors';

import type { FeedPost } from '../../records';

type Props = { post: FeedPost; index: number; onPress: () => void };

/** A post of the strip: its author over its first picture, video or words. */
export function PostTile({ post, index, onPress }: Props) {
  const { action_info: author, badge_level_info: level, feed_type: type } = post;
  const isLive = type === 'live' || type === 'meeting';
  return (
    <Touchable
      style={[styles.tile, { backgroundColor: stripTints[index % stripTints.length] }]}
      onPress={onPress}
    >
      <View style={styles.back}>
        <TileContent {...post} />
      </View>
      <LinearGradient
        colors={[colors.tranparent, colors.tranparent, `${colors.black}66`]}
        locations={[0, 0.75, 0.95]}
        style={styles.front}
      >
        <View aria-hidden>
          <UserImage
            image={author?.profile_image}
            name={author?.name}
            size={30}
            borderWidth={2}
            borderColor={isLive ? colors.danger : (level?.color_code ?? colors.primary2)}
            backgroundColor={`${colors.silver}44`}
          />
        </View>
        <MyText maxFontSizeMultiplier={1.3} type="B" fontSize={12} numberOfLines={2} style={styles.name}>
          {author?.name}
        </MyText>
      </LinearGradient>
    </Touchable>
  );
}

function TileContent({
  feed_type: type,
  feed_images: pictures = [],
  image,
  video_url: video,
  description,
}: FeedPost) {
  const picture = type === 'image' ? pictures[0] : image;
  switch (type) {
    case 'live':
    case 'meeting':
    case 'image':
      if (picture?.thumbnail_1)
        return (
          <ProgressImage
            source={{ uri: Imagesdomain + picture.thumbnail_1 }}
            style={StyleSheet.absoluteFill}
          />
        );
      return type === 'image' ? <TileText>{description}</TileText> : null;
    case 'video':
      return video ? <TileVideo url={video} /> : null;
    case 'general':
    case 'poll':
    case 'survey':
      return <TileText>{description}</TileText>;
    default:
      return null;
  }
}

/** Only shows what kind of post it is: the tile opens it, and there it plays. */
const TileVideo = ({ url }: { url: string }) => (
  <View {...useCovered(true)}>
    <VideoPlayer url={url} />
  </View>
);

const TileText = ({ children }: { children: ReactNode }) => (
  <MyText
    maxFontSizeMultiplier={1.1}
    type="M"
    fontSize={12}
    align="center"
    numberOfLines={5}
    style={styles.text}
  >
    {children}
  </MyText>
);

/** Begins a new win. */
export function WinPostTile({ onPress }: { onPress: () => void }) {
  const image = useApp(state => state.member?.profile_image);
  return (
    <Touchable style={[styles.tile, styles.win]} onPress={onPress}>
      <View style={styles.portrait}>
        {image ? (
          <ProgressImage source={{ uri: Imagesdomain + image }} style={StyleSheet.absoluteFill} />
        ) : (
          <View style={styles.circle}>
            <Image source={person} style={styles.person} tintColor={colors.silver} />
          </View>
        )}
      </View>
      <View style={styles.plus}>
        <Image source={plus} style={styles.sign} tintColor={colors.black} />
      </View>
      <MyText maxFontSizeMultiplier={1.3} type="M" fontSize={12}>
        Win Post
      </MyText>
    </Touchable>
  );
}

export const MoreTile = ({ onPress }: { onPress: () => void }) => (
  <Touchable style={[styles.tile, styles.more]} onPress={onPress}>
    <View style={styles.arrow}>
      <Image source={arrow} style={styles.sign} tintColor={colors.white} />
    </View>
    <MyText maxFontSizeMultiplier={1.3} type="M" fontSize={12}>
      View More
    </MyText>
  </Touchable>
);

const styles = StyleSheet.create({
  tile: { width: 100, height: 180, marginTop: 10, marginRight: 10, borderRadius: 10, overflow: 'hidden' },
  back: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  front: { flex: 1, justifyContent: 'space-between', padding: 10 },
  name: { lineHeight: 15 },
  text: { paddingHorizontal: 5, lineHeight: 17 },
  win: { alignItems: 'center', backgroundColor: colors.boxColor },
  portrait: {
    width: '100%',
    height: '70%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gray14,
  },
  circle: {
    width: 70,
    height: 70,
    borderRadius: 35,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgorund5,
  },
  person: { width: 32, height: 32 },
  plus: {
    width: 30,
    height: 30,
    marginTop: -15,
    marginBottom: 5,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary2,
  },
  sign: { width: 14, height: 14 },
  more: { alignItems: 'center', justifyContent: 'center', gap: 10, backgroundColor: stripTints[1] },
  arrow: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
