import { useEffect, useRef } from 'react';
import { Image, StyleSheet, type TextInputInstance, View } from 'react-native';

import attachment from '@/assets/icons/attachment.png';
import cross from '@/assets/icons/close1.png';
import sendIcon from '@/assets/icons/send.png';
import { Touchable } from '@/components/buttons/Touchable';
import { FieldInput } from '@/components/fields/FieldInput';
import { ProgressImage } from '@/components/images/ProgressImage';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { HeaderIcon } from '@/components/layout/HeaderIcon';
import { Sheet } from '@/components/sheets/Sheet';
import { Spinner } from '@/components/states/Spinner';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { useKeyboardLeaving } from '@/core/platform/keyboard';
import { isSame } from '@/core/records/isSame';
import { useApp } from '@/core/store';
import { colors, theme } from '@/core/theme';

import type { Composer } from '../hooks/useComposer';

type Props = { composer: Composer; onSend: () => unknown };

const promptOf = ({ draft }: Composer) => (draft.replyTo ? 'Write a reply...*' : 'Write a comment...*');

/** The way to a new comment below the chat; the field itself opens above the keyboard. */
export function InputBar({ composer, onSend }: Props) {
  const { draft, open } = composer;
  return (
    <View style={styles.bar}>
      <Touchable style={[styles.field, styles.closedField]} onPress={open} aria-label={promptOf(composer)}>
        <MyText numberOfLines={1} color={draft.text ? colors.white : colors.placeholder}>
          {draft.text || promptOf(composer)}
        </MyText>
        {(draft.editing || draft.replyTo) && (
          <Image source={cross} style={styles.mark} tintColor={colors.silver} />
        )}
      </Touchable>
      <Buttons composer={composer} onSend={onSend} />
      <Sheet isVisible={composer.isOpen} onRequestClose={composer.close} label="Write a comment">
        <InputDialog composer={composer} onSend={onSend} />
      </Sheet>
    </View>
  );
}

const Buttons = ({ composer, onSend }: Props) => (
  <>
    <HeaderIcon
      icon={attachment}
      label="Attach a picture"
      marginRight={0}
      action={composer.imagePickerClick}
    />
    {composer.isSending ? (
      <View style={styles.sending}>
        <Spinner color={colors.golden} />
      </View>
    ) : (
      <HeaderIcon icon={sendIcon} label="Send" marginRight={0} action={onSend} />
    )}
  </>
);

/** What the words in the field are for, unless they are a new comment. */
function purposeOf({ editing, replyTo }: Composer['draft'], ownId?: string) {
  if (replyTo) return `Answering ${replyTo.member?.first_name ?? 'a comment'}`;
  if (!editing) return undefined;
  const isOwn = isSame(editing.member?._id, ownId);
  return isOwn ? 'Editing your comment' : `Editing ${editing.member?.first_name ?? 'a member'}’s comment`;
}

function InputDialog({ composer, onSend }: Props) {
  const { draft, write, cancel, removePicture, loseKeyboard } = composer;
  const purpose = purposeOf(
    draft,
    useApp(state => state.member?._id),
  );
  useKeyboardLeaving(loseKeyboard);
  const input = useRef<TextInputInstance>(null);
  useEffect(() => {
    // The sheet has to be there first
    const timer = setTimeout(() => input.current?.focus(), 100);
    return () => clearTimeout(timer);
  }, []);
  const { picture } = draft;
  return (
    <View style={styles.dialog}>
      {purpose && (
        <View style={styles.purpose}>
          <MyText fontSize={12} color={colors.golden} numberOfLines={1} style={styles.field}>
            {purpose}
          </MyText>
          <CrossBtn size={22} iconSize={9} onPress={cancel} aria-label="Cancel" />
        </View>
      )}
      {picture && (
        <View style={styles.pictureRow}>
          <Touchable aria-label="Choose another picture" onPress={composer.imagePickerClick}>
            <ProgressImage
              source={{ uri: typeof picture === 'string' ? Imagesdomain + picture : picture.uri }}
              style={styles.picture}
            />
          </Touchable>
          <View style={styles.remove}>
            <CrossBtn size={20} iconSize={8} onPress={removePicture} aria-label="Remove the picture" />
          </View>
        </View>
      )}
      <View style={styles.bar}>
        <View style={styles.field}>
          <FieldInput
            ref={input}
            multiline
            value={draft.text}
            placeholder={promptOf(composer)}
            autoCapitalize="none"
            submitBehavior="blurAndSubmit"
            onChangeText={write}
            style={styles.input}
          />
        </View>
        <Buttons composer={composer} onSend={onSend} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
  field: { flex: 1 },
  closedField: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.boxBorder,
    backgroundColor: colors.box2,
  },
  mark: { width: 10, height: 10 },
  sending: { width: 35, height: 35, justifyContent: 'center' },
  dialog: {
    backgroundColor: colors.boxColor,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    paddingBottom: 5,
  },
  purpose: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12, paddingTop: 10 },
  pictureRow: { alignSelf: 'flex-start', margin: 10, marginBottom: 0 },
  picture: { width: 80, height: 80, borderRadius: 5 },
  remove: { position: 'absolute', top: -8, right: -8 },
  input: { ...theme.main.regular, height: 80 },
});
