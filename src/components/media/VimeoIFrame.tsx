import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebPage } from '@/core/platform/webPage';
import { colors } from '@/core/theme';
import { useLookUp } from './useLookUp';
import { useIsTablet } from './useSize';
import { VideoError, VideoLoading } from './VideoNotice';
import { playerPage } from './vimeo';

/** A video in Vimeo's own player page. It tells nothing of what is watched. */
export function VimeoIFrame({ url }: { url: string }) {
  const [tries, setTries] = useState(1);
  return <VimeoPage key={`${url} ${tries}`} url={url} onRetry={() => setTries(tries + 1)} />;
}

function VimeoPage({ url, onRetry }: { url: string; onRetry: () => void }) {
  const height = useIsTablet() ? 450 : 230;
  const video = useLookUp(url);
  const [isLoading, setIsLoading] = useState(true);
  if (video && !video.id)
    return (
      <View style={[styles.box, { height }]}>
        <VideoError onRetry={onRetry} />
      </View>
    );
  return (
    <View style={[styles.box, { height }]}>
      {video && (
        <WebPage
          uri={playerPage(video.id)}
          title="Video"
          style={styles.page}
          canScroll={false}
          onLoadEnd={() => setTimeout(() => setIsLoading(false), 120)}
        />
      )}
      {isLoading && <VideoLoading />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', marginTop: 15, backgroundColor: colors.backgorund2, overflow: 'hidden' },
  page: { width: '100%', height: '100%', backgroundColor: colors.backgorund2 },
});
