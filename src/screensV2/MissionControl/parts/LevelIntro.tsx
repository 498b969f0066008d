import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { Player } from '@/components/media/Player';
import { useIsTablet } from '@/components/media/useSize';
import { Vimeo2 } from '@/components/media/Vimeo2';
import { useWebsitePage } from '@/core/navigation/webPage';
import { colors } from '@/core/theme';

import type { LevelIntro as Intro } from '../records';

/** What the member's level has to say: a film, a text, and a page to go on with. */
export function LevelIntro({ intro }: { intro: Intro }) {
  const { video_url, description, button_text, button_url } = intro;
  const { isOpening, openPage } = useWebsitePage();
  const { width } = useWindowDimensions();
  return (
    <View>
      {!!video_url && <IntroVideo url={video_url} />}
      {!!(description || (button_text && button_url)) && (
        <View style={styles.box}>
          <HeadingWebview html={description} width={width - 40} />
          {!!button_text && !!button_url && (
            <NewGradientButton title={button_text} loading={isOpening} onPress={() => openPage(button_url)} />
          )}
        </View>
      )}
    </View>
  );
}

function IntroVideo({ url }: { url: string }) {
  const focused = useIsFocused();
  const isTablet = useIsTablet();
  if (!url.includes('vimeo'))
    return (
      <View style={styles.page}>
        <Player url={url} height={isTablet ? undefined : 250} borderRadius={5} />
      </View>
    );
  return (
    <View style={styles.video}>
      <Vimeo2 url={url} focused={focused} pip={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  video: { marginTop: 10 },
  page: { marginTop: 10, alignItems: 'center' },
  box: {
    marginTop: 10,
    marginHorizontal: 10,
    padding: 10,
    paddingTop: 5,
    borderRadius: 10,
    backgroundColor: colors.boxColor,
  },
});
