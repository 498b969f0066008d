import { ScrollView, StyleSheet } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { ListEmpty } from '@/components/states/ListEmpty';
import { gotoURL } from '@/core/platform/openAddress';

import type { ProgrammeSection } from '../../records';
import { Film } from '../Film';

/** A part of a programme with a film, a text and a link of its own. */
export function Section({ section }: { section: ProgrammeSection }) {
  const { video_url, detailed_description: html, button_text: title, button_url = '' } = section;
  if (!video_url && !html) return <ListEmpty label="No Data Found Yet!" />;
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      {!!video_url && <Film record={section} type="program_section" />}
      <HeadingWebview html={html} />
      {!!title && <NewGradientButton title={title} onPress={() => gotoURL(button_url)} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: 10, paddingBottom: 50, gap: 15 } });
