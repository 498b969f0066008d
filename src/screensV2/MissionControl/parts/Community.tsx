import { StyleSheet, View } from 'react-native';

import { openTab } from '@/core/navigation';
import { type FeedPost, FeedStrip } from '@/screensV2/Feed';

import { SectionHeader } from './SectionHeader';

/** The newest posts, and the way to the others. */
export const Community = ({ posts }: { posts: FeedPost[] }) => (
  <View style={styles.section}>
    <View style={styles.header}>
      <SectionHeader title="COMMUNITY" onViewAll={() => openTab('navigator_Feed')} />
    </View>
    {/* The strip keeps the posts that it begins with: other posts are another strip */}
    {posts.length > 0 && <FeedStrip key={posts.map(({ _id }) => _id).join()} list={posts} paddingLeft={10} />}
  </View>
);

const styles = StyleSheet.create({ section: { marginTop: 20 }, header: { paddingHorizontal: 10 } });
