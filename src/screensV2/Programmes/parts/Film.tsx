import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { AutoSizeImage } from '@/components/images/AutoSizeImage';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import type { VideoActivityType } from '@/components/media/videoReport';
import { Imagesdomain } from '@/core/config';
import type { Film as FilmRecord } from '@/core/records/programme';

type FilmProps = {
  record: FilmRecord & { _id?: string };
  /** Lets it go on where the member stopped, and tells the server how far that is now. */
  type?: VideoActivityType;
  url?: string;
};

/** The film of a record. It waits while another screen covers its own. */
export function Film({ record, type, url = record.video_url }: FilmProps) {
  const focused = useIsFocused();
  const watched = type &&
    record._id && {
      id: record._id,
      type,
      startFrom: record.video_duration,
      totalDuration: record.total_video_duration,
    };
  return <VideoPlayer url={url} focused={focused} watched={watched || undefined} />;
}

/** A picture as wide as the page, in its own shape. */
export function WidePicture({ image }: { image?: string }) {
  const width = useWindowDimensions().width - 20;
  if (!image) return null;
  return (
    <AutoSizeImage
      source={{ uri: Imagesdomain + image }}
      width={width}
      defaultSize={{ height: (width * 9) / 16 }}
      imageStyle={styles.picture}
    />
  );
}

const styles = StyleSheet.create({ picture: { borderRadius: 10 } });
