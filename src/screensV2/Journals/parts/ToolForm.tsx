import { useIsFocused } from '@react-navigation/native';
import { Image, Keyboard, type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import minus from '@/assets/icons/minus_circle.png';
import plus from '@/assets/icons/plus_circle.png';
import { Touchable } from '@/components/buttons/Touchable';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { ProgressBarNew } from '@/components/media/ProgressBarNew';
import { DayNote } from '@/components/states/DayNote';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { useLeave } from '@/core/pages/useLeave';
import { colors, theme } from '@/core/theme';
import { pause } from '@/core/turns/pause';

import type { useJournalDay } from '../hooks/useJournalDay';
import { useLines } from '../hooks/useLines';
import type { StatementLine } from '../records';
import type { Tool, ToolDay } from '../tools';
import { JournalDate } from './JournalDate';
import { Notes, SaveButton } from './JournalEnd';
import { JournalLine } from './JournalLine';
import { ToolVideo } from './ToolVideo';

type Props = {
  tool: Tool;
  page: ReturnType<typeof useJournalDay<ToolDay>>;
  day: ToolDay;
  /** The editor of one entry: its date stands, and a changed entry closes it. */
  isEditor: boolean;
  onLines: (event: LayoutChangeEvent) => void;
};

/** What the member writes on one day: as many lines as it takes, and notes. */
export function ToolForm({ tool, page, day, isEditor, onLines }: Props) {
  const { dailyMessage } = day;
  const isPlayed = isEditor || !tool.plays || dailyMessage?.type === tool.plays;
  const isFocused = useIsFocused();
  const leave = useLeave();
  const { lineAt, save } = useLines(page);
  const [lines = []] = page.form.lists;
  const changeLines = (edit: (held: StatementLine[]) => StatementLine[]) =>
    page.change(({ lists: [held = []] }) => ({ lists: [edit(held)] }));

  const tell = ({ message }: { message: string }) => {
    Keyboard.dismiss();
    showAlert(message);
    if (isEditor && day.entryId) leave();
  };
  return (
    <View style={styles.form}>
      <ToolVideo tool={tool} day={day} />
      <DayNote page={page} />
      {!!dailyMessage?.title && (
        <MyText align="center" style={theme.main.title}>
          {dailyMessage.title}
        </MyText>
      )}
      {isFocused && isPlayed && !!dailyMessage?.media_url && <ProgressBarNew url={dailyMessage.media_url} />}
      <HeadingWebview html={day.intro} />
      <View style={styles.box} onLayout={onLines}>
        <MyText style={styles.heading} role="heading">
          {day.heading}
        </MyText>
        {lines.map((_, i) => (
          <View key={i} style={styles.line}>
            <View style={styles.field}>
              <JournalLine {...lineAt(0, i)} placeholder={`${i + 1}:${isEditor ? '' : ' *'}`} editable />
            </View>
            {lines.length > 1 && (
              <Touchable
                style={styles.control}
                hitSlop={reach}
                aria-label={`Remove line ${i + 1}`}
                onPress={() => {
                  changeLines(held => held.filter((_, other) => other !== i));
                  return pause();
                }}
              >
                <Image source={minus} style={styles.icon} tintColor={colors.delete} />
              </Touchable>
            )}
            <Touchable
              style={styles.control}
              hitSlop={reach}
              aria-label="Add a line"
              onPress={() => changeLines(held => [...held, { option: '' }])}
            >
              <Image source={plus} style={styles.icon} tintColor={colors.golden} />
            </Touchable>
          </View>
        ))}
      </View>
      <JournalDate page={page} firstDate={day.firstDate} isFixed={isEditor} />
      <Notes page={page} html={day.journalText} placeholders={day.notePlaceholders} />
      <SaveButton page={page} isSaved={day.entryId !== ''} saving="Saving" onSave={() => save(tell)} />
    </View>
  );
}

const reach = { top: 1, bottom: 1, left: 4, right: 4 };
const styles = StyleSheet.create({
  form: { gap: 20 },
  box: { padding: 20, borderRadius: 16, backgroundColor: colors.boxColor, gap: 6 },
  heading: { ...theme.main.heading, fontSize: 18, lineHeight: 24 },
  line: { flexDirection: 'row', alignItems: 'flex-end' },
  field: { flex: 1, marginRight: 8 },
  control: { width: 36, height: 42, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
});
