import { StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { openTab } from '@/core/navigation';
import { useCanOpenTab } from '@/core/session/access';
import { theme } from '@/core/theme';
import { type FeedPost, FeedStrip } from '@/screensV2/Feed';

import { SectionHeader } from './SectionHeader';

/** The newest posts, and the way to the others. */
export function Community({ posts }: { posts: FeedPost[] }) {
  const hasMore = useCanOpenTab('navigator_Feed');
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <SectionHeader title="COMMUNITY" onViewAll={hasMore ? () => openTab('navigator_Feed') : undefined} />
      </View>
      {posts.length > 0 ? (
        <FeedStrip list={posts} paddingLeft={10} />
      ) : (
        <MyText style={[theme.main.description, styles.quiet]}>Nobody has posted yet.</MyText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 20 },
  header: { paddingHorizontal: 10 },
  quiet: { marginTop: 10, marginHorizontal: 10 },
});
