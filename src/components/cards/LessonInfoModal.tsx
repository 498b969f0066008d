import { type Ref, useImperativeHandle } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { AutoSizeImage } from '@/components/images/AutoSizeImage';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { useLayer } from '@/components/sheets/useLayer';
import { Imagesdomain } from '@/core/config';
import { colors, theme } from '@/core/theme';

import { formatLessonTime } from './formatLessonTime';
import type { LessonCardProps } from './LessonCard';
import { DownloadButton, LockStrip, PictureBadge } from './lessonParts';

type Details = Pick<
  LessonCardProps,
  | 'title'
  | 'imageUrl'
  | 'description'
  | 'duration'
  | 'locked'
  | 'lockString'
  | 'downloadPath'
  | 'onDownloadPress'
>;
export type LessonInfoModalHandle = { openModal: (details: Details) => void; closeModal: () => void };

/** All about one lesson. */
export function LessonInfoModal({ ref }: { ref?: Ref<LessonInfoModalHandle> }) {
  const layer = useLayer();
  useImperativeHandle(ref, () => ({
    openModal: details =>
      layer.open(close => <LessonInfo details={details} onClose={close} />, {
        place: 'centre',
        animation: 'zoom',
        label: details.title || 'Details',
      }),
    closeModal: layer.close,
  }));
  return null;
}

function LessonInfo({ details, onClose }: { details: Details; onClose: () => void }) {
  const { title, imageUrl, description, duration, locked, lockString, downloadPath } = details;
  const screen = useWindowDimensions();
  return (
    <View style={[styles.frame, { width: screen.width - 20, maxHeight: screen.height * 0.75 }]}>
      <View style={styles.cross}>
        <CrossBtn onPress={onClose} />
      </View>
      <ScrollView
        style={styles.box}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.picture}>
          {!!imageUrl && (
            <AutoSizeImage source={{ uri: Imagesdomain + imageUrl }} width={screen.width - 60} />
          )}
          {!!duration && <PictureBadge text={formatLessonTime(duration)} />}
        </View>
        <Text style={[theme.main.title, styles.title]}>{title}</Text>
        <Text style={theme.main.miniDesc}>{description}</Text>
        {!!lockString && locked && <LockStrip text={lockString} />}
        {!!downloadPath && <DownloadButton onPress={details.onDownloadPress} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center' },
  cross: { alignSelf: 'flex-end', marginRight: 10, marginBottom: 10 },
  box: { flexGrow: 0, marginHorizontal: 10, borderRadius: 10, backgroundColor: colors.boxColor },
  content: { padding: 10, gap: 2 },
  picture: { borderRadius: 10, overflow: 'hidden' },
  title: { marginTop: 3 },
});
