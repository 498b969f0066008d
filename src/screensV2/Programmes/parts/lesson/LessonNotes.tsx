import { decodeHTML } from 'entities';
import { StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewOutlinedButton } from '@/components/buttons/NewOutlinedButton';
import { FieldInput } from '@/components/fields/FieldInput';
import { BoxView } from '@/components/layout/boxes';
import { EntryMenu } from '@/components/sheets/EntryMenu';
import { MyText } from '@/components/text/MyText';
import { KeyboardAwareScrollView } from '@/core/platform/keyboard';
import { colors, theme } from '@/core/theme';
import { useServerTime } from '@/core/time/useServerTime';

import type { LessonNotes as Notes } from '../../hooks/useLessonNotes';
import type { LessonNote } from '../../records';

/** What the member has written down on a lesson, for nobody else. */
export function LessonNotes({ notes }: { notes: Notes }) {
  const { draft, isBusy } = notes;
  return (
    <KeyboardAwareScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      bottomOffset={150}
    >
      {notes.notes.map(note => (
        <NoteBox
          key={note._id}
          note={note}
          onEdit={() => notes.edit(note)}
          onDelete={() => notes.DeleteNoteAlert(note._id)}
        />
      ))}
      <FieldInput
        multiline
        placeholder="Lesson Notes"
        value={draft.text}
        onChangeText={notes.write}
        editable={!isBusy}
        style={styles.input}
      />
      <View style={styles.buttons}>
        {draft.id && <NewOutlinedButton title="Cancel" height={40} onPress={notes.cancel} />}
        <NewGradientButton
          title={draft.id ? 'Update' : 'Save'}
          height={40}
          loading={isBusy}
          onPress={notes.addNotes}
        />
      </View>
    </KeyboardAwareScrollView>
  );
}

type BoxProps = { note: LessonNote; onEdit: () => void; onDelete: () => void };

function NoteBox({ note, onEdit, onDelete }: BoxProps) {
  const time = useServerTime();
  return (
    <BoxView style={styles.box}>
      <View style={styles.texts}>
        <MyText style={theme.main.descriptionWhite}>{decodeHTML(note.lesson_note ?? '')}</MyText>
        <MyText fontSize={11} color={colors.gray} numberOfLines={1}>
          {time.moment(note.updatedAt, theme.dateTimeFormats.dateTime)}
        </MyText>
      </View>
      <EntryMenu entries={{ Edit: onEdit, Delete: onDelete }} />
    </BoxView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 10, paddingBottom: 50 },
  box: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1, gap: 6 },
  input: { height: 100, marginTop: 15, textAlignVertical: 'top' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, marginTop: 10 },
});
