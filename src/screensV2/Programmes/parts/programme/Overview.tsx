import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { HeadingWebview } from '@/components/html/HeadingWebview';
import { WidePicture } from '@/components/images/WidePicture';
import { Player } from '@/components/media/Player';
import { ProgressBarNew } from '@/components/media/ProgressBarNew';
import { MyText } from '@/components/text/MyText';
import { theme } from '@/core/theme';

import type { Programme } from '../../records';
import { Film } from '../Film';

/** What a programme is about; to those who do not hold it, what they would get. */
export function Overview({ program }: { program: Programme }) {
  const isFocused = useIsFocused();
  const { program_lock_status: isLocked, locked_program_info: offer = {} } = program;
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      {isLocked ? (
        offer.video_url ? (
          <Player url={offer.video_url} focused={isFocused} />
        ) : (
          <WidePicture image={offer.image} />
        )
      ) : program.video_url ? (
        <Film record={program} type="program" />
      ) : (
        <WidePicture image={program.program_images?.thumbnail_1} />
      )}
      {!isLocked && !!program.audio_file && (
        <View style={styles.audio}>
          <MyText style={theme.main.heading} role="heading">
            Programme Audio
          </MyText>
          <ProgressBarNew
            module="Programmes"
            title={program.title}
            url={program.audio_file}
            stop={!isFocused}
          />
        </View>
      )}
      <HeadingWebview html={(isLocked && offer.detailed_description) || program.detailed_description} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 10, paddingBottom: 50, gap: 15 },
  audio: { gap: 10 },
});
