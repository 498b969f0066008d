import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewOutlinedButton } from '@/components/buttons/NewOutlinedButton';
import { UserImage } from '@/components/images/UserImage';
import { Backdrop } from '@/components/layers/Backdrop';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { CustomLoader } from '@/components/states/CustomLoader';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { useCovered } from '@/core/platform/focus';
import { useApp } from '@/core/store';
import { colors } from '@/core/theme';

import { type MentionBox, useMentions } from '../../hooks/useMentions';
import { memberName, mentionScopeOf, newPostScope } from '../../mentions';
import type { FeedScope, FeedSetting } from '../../records';
import { isVersionOf } from '../../unanswered';
import { MentionField } from '../mentions/MentionField';
import { MentionSuggestions } from '../mentions/MentionSuggestions';
import { clockOf, type Draft, feedTypeSelection, keptPost, validateAddFeed } from './draft';
import type { Earlier } from './earlier';
import { KindButtons } from './KindButtons';
import { KindFields } from './KindFields';
import { type Published, usePublish } from './usePublish';

export type ComposerSettings = {
  /** Where a new post belongs; a post's own page takes none. */
  comingFrom?: FeedScope;
  feedSetting: FeedSetting;
  isMentionEnabled: boolean;
  earlier?: Earlier;
};
export type ComposerFormHandle = { leave: () => void };
type Props = ComposerSettings &
  Published & {
    ref?: Ref<ComposerFormHandle>;
    place: string;
    /** What stands in the sheet at first. */
    draft: Draft;
    prompt?: string;
    onClose: () => void;
  };

const general: FeedScope = { title: 'general', _idKey: '', _id: '' };

/** The content of the open sheet: text, pictures and the like, and the button that sends them. */
export function ComposerForm(props: Props) {
  const { ref, place, prompt, onClose, feedSetting, isMentionEnabled, comingFrom = general, earlier } = props;
  const member = useApp(state => state.member);
  const adminTimeZone = useApp(state => state.adminTimeZone);
  const userTimeZone = useApp(state => state.userTimeZone);
  const zones = { adminTimeZone, userTimeZone };
  const [draft, setDraft] = useState(props.draft);
  const { edited, postType, reward } = draft;
  const box = useMentions({
    scope: edited ? mentionScopeOf(edited) : newPostScope(comingFrom, member),
    isEnabled: isMentionEnabled,
    source: earlier?.searchMembers,
    first: { text: draft.postDescription, mentions: draft.mentionList },
  });
  // Whoever empties the field writes another post, however it begins
  if (draft.unanswered && !isVersionOf(box.text, draft.unanswered.text))
    setDraft({ ...draft, unanswered: undefined });
  const { phase, publish, giveUp } = usePublish({
    ...props,
    comingFrom,
    onUnanswered: unanswered => setDraft(now => ({ ...now, unanswered })),
  });
  const isBusy = phase !== 'writing';
  const covered = useCovered(isBusy);
  const { bottom } = useSafeAreaInsets();

  const written: Draft = { ...draft, postDescription: box.text, mentionList: box.mentions };
  useKeeping(place, props.draft, draft, box);
  const close = () => {
    keptPost(place).keep(undefined);
    onClose();
  };
  // No button opens the sheet for a reward again: what is written waits for the next one
  const leave = (end = reward ? onClose : close) => {
    if (phase === 'uploading') return giveUp();
    if (phase !== 'sending') end();
  };
  // The back button first closes what opened last. A slip beside the sheet costs nobody a new post: it waits
  useImperativeHandle(ref, () => ({
    leave: box.isOpen ? box.stopSearch : () => leave(edited ? close : onClose),
  }));

  const submit = async () => {
    const problem = validateAddFeed(written, clockOf(zones));
    if (problem) return showAlert(problem);
    Keyboard.dismiss();
    if (await publish(written)) close();
  };

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + 15 }]}>
      <View style={styles.header}>
        <MyText type="B" fontSize={16} style={styles.fill}>
          {reward?.title || (edited ? 'Update Post' : postType === 'win' ? 'Create WIN Post' : 'Create Post')}
        </MyText>
        <View style={phase === 'sending' && styles.dimmed}>
          <CrossBtn onPress={() => leave()} />
        </View>
      </View>
      <View style={styles.body} {...covered}>
        <ScrollView
          style={styles.scroll}
          scrollEnabled={!box.isOpen}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="always"
          showsVerticalScrollIndicator={false}
        >
          <View style={[styles.author, styles.sides]}>
            <UserImage
              size={30}
              borderWidth={2}
              borderColor={member?.current_badge?.color_code}
              image={member?.profile_image}
              name={member?.first_name}
            />
            <View>
              <MyText type="M">{memberName(member ?? {})}</MyText>
              {earlier?.renderAudience(postType, next => setDraft(now => ({ ...now, postType: next })))}
            </View>
          </View>
          <MentionField
            box={box}
            placeholder={prompt || "What's on your mind?"}
            autoFocus={!edited}
            maxHeight={150}
            style={styles.sides}
          />
          <KindFields draft={draft} onChange={setDraft} />
        </ScrollView>
        {box.isOpen && <Backdrop onPress={box.stopSearch} />}
        <View style={[styles.footer, styles.sides]} pointerEvents="box-none">
          <KindButtons
            chosen={draft.feedType}
            onSelect={kind => setDraft(feedTypeSelection(draft, kind, zones))}
            onPictures={files =>
              setDraft(now => ({
                ...now,
                imagesToUpload: [...now.imagesToUpload, ...files],
                isImageRemoved: true,
              }))
            }
            feedSetting={earlier ? {} : feedSetting}
            isInMission={(edited?.feed_created_for ?? comingFrom.title) === 'mission'}
            isFixed={!!reward}
          />
          <View style={styles.buttons}>
            {edited && (
              <View style={styles.fill}>
                <NewOutlinedButton title="Cancel" onPress={() => leave()} />
              </View>
            )}
            <View style={styles.fill}>
              <NewGradientButton
                title={reward?.buttonTitle || (edited ? 'Update' : 'Post')}
                onPress={submit}
              />
            </View>
          </View>
          <MentionSuggestions
            box={box}
            style={styles.suggestions}
            renderMember={one => (
              <View style={styles.author}>
                <UserImage size={25} image={one.profile_image} name={one.first_name} textSize={11} />
                <MyText numberOfLines={1}>{memberName(one)}</MyText>
              </View>
            )}
          />
        </View>
      </View>
      {isBusy && (
        <View style={styles.busy}>
          <CustomLoader rootContainer={styles.loader} containerStyle={styles.loaderIcon} />
        </View>
      )}
    </View>
  );
}

/** Keeps what has been written, also when the screen or the app is taken away, as by a tapped push. */
function useKeeping(place: string, first: Draft, draft: Draft, { text, mentions }: MentionBox) {
  useEffect(() => {
    if (draft === first && text === first.postDescription) return;
    keptPost(place).keep({ ...draft, postDescription: text, mentionList: mentions });
  }, [place, first, draft, text, mentions]);
}

const styles = StyleSheet.create({
  sheet: {
    maxHeight: '100%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.boxColor,
  },
  header: { flexDirection: 'row', alignItems: 'center', padding: 15 },
  fill: { flex: 1 },
  dimmed: { opacity: 0.3 },
  body: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 5 },
  sides: { marginHorizontal: 15 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  footer: { paddingTop: 10, gap: 15 },
  buttons: { flexDirection: 'row', gap: 10 },
  suggestions: { position: 'absolute', top: 5, left: 0, right: 0, minHeight: 50, maxHeight: 115 },
  busy: {
    ...StyleSheet.absoluteFill,
    top: 55,
    backgroundColor: `${colors.boxColor}AA`,
  },
  loader: { top: 0 },
  loaderIcon: { marginBottom: 0 },
});
