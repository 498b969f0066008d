import { ScrollView, StyleSheet } from 'react-native';

import { HeadingWebview } from '@/components/html/HeadingWebview';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { Player } from '@/components/media/Player';
import { useIsTablet } from '@/components/media/useSize';
import { MyText } from '@/components/text/MyText';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { theme } from '@/core/theme';

/** The member watches one of the help videos. */
export function HelpTechVideo({ route }: ScreenProps<'helpTechVideoScreen'>) {
  const { item, title } = route.params;
  const isTablet = useIsTablet();
  return (
    <RootView>
      <Header text={title} />
      <ScrollView contentContainerStyle={styles.page}>
        <Player url={item.video_url} height={isTablet ? undefined : 200} />
        <MyText style={theme.main.title} role="heading">
          {item.title}
        </MyText>
        {!!item.short_description && <MyText>{item.short_description}</MyText>}
        <HeadingWebview html={item.detailed_description} />
      </ScrollView>
    </RootView>
  );
}

const styles = StyleSheet.create({ page: { padding: 10, gap: 10, paddingBottom: 40 } });
