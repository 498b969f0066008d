import { Image, ScrollView, StyleSheet, View } from 'react-native';

import cross from '@/assets/icons/close1.png';
import { Touchable } from '@/components/buttons/Touchable';
import { MyTextField } from '@/components/fields/MyTextField';
import { ProgressImage } from '@/components/images/ProgressImage';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { Imagesdomain } from '@/core/config';
import { colors } from '@/core/theme';

import type { Draft } from './draft';
import { PollEditor } from './PollEditor';
import { SurveyEditor } from './SurveyEditor';

type Props = { draft: Draft; onChange: (change: (now: Draft) => Draft) => void };

/** What the chosen kind of post needs beside its text. */
export function KindFields({ draft, onChange }: Props) {
  const { feedType, postVideoUrl, postEmbedCoded, poll, survey } = draft;
  const change = (fields: Partial<Draft>) => onChange(now => ({ ...now, ...fields }));
  const back = <CrossBtn aria-label="Plain post" onPress={() => change({ feedType: 'general' })} />;
  if (feedType === 'image') return <Pictures draft={draft} onChange={onChange} />;
  if (feedType === 'video')
    return (
      <View style={styles.line}>
        <View style={styles.fill}>
          <MyTextField
            placeholder="Video Url"
            keyboardType="url"
            noCapitalize
            value={postVideoUrl}
            onChangeText={url => change({ postVideoUrl: url })}
          />
        </View>
        {back}
      </View>
    );
  if (feedType === 'live')
    return (
      <View style={styles.line}>
        <View style={styles.fill}>
          <MyTextField
            placeholder="Livestream Embed Code"
            multiline
            noCapitalize
            style={styles.code}
            value={postEmbedCoded}
            onChangeText={code => change({ postEmbedCoded: code })}
          />
        </View>
        {back}
      </View>
    );
  if (poll) return <PollEditor value={poll} onChange={next => change({ poll: next })} />;
  if (survey) return <SurveyEditor value={survey} onChange={next => change({ survey: next })} />;
  return null;
}

/** The pictures of the post in their order, each with a badge that takes it away. */
function Pictures({ draft: { imagesToUpload }, onChange }: Props) {
  if (imagesToUpload.length === 0) return null;
  const removeImageFromSelectedArray = (index: number) =>
    onChange(now => ({
      ...now,
      imagesToUpload: now.imagesToUpload.filter((_, i) => i !== index),
      isImageRemoved: true,
    }));
  return (
    <ScrollView
      horizontal
      contentContainerStyle={styles.pictures}
      keyboardShouldPersistTaps="always"
      showsHorizontalScrollIndicator={false}
    >
      {imagesToUpload.map((picture, i) => (
        <View key={i}>
          <ProgressImage
            source={{ uri: 'uri' in picture ? picture.uri : Imagesdomain + picture.thumbnail_1 }}
            style={styles.picture}
            alt={`Picture ${i + 1}`}
          />
          <Touchable
            style={styles.badge}
            hitSlop={around}
            aria-label={`Remove picture ${i + 1}`}
            onPress={() => removeImageFromSelectedArray(i)}
          >
            <Image source={cross} style={styles.cross} tintColor={colors.white} />
          </Touchable>
        </View>
      ))}
    </ScrollView>
  );
}

const around = { top: 8, bottom: 8, left: 8, right: 8 };
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 15 },
  fill: { flex: 1 },
  code: { height: 100 },
  pictures: { gap: 10, paddingHorizontal: 15, paddingTop: 8 },
  picture: { width: 60, height: 60, borderRadius: 8, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.delete,
  },
  cross: { width: 8, height: 8 },
});
