import { StyleSheet, View } from 'react-native';

import type { Attachment } from '../attachments';
import { AttachmentTile } from './AttachmentTile';

type Props<File extends Attachment> = {
  attachments: File[];
  onPress?: (attachment: File) => void;
  onRemove?: (attachment: File) => void;
};

/** Attachments, four in a row. */
export function AttachmentGrid<File extends Attachment>({ attachments, onPress, onRemove }: Props<File>) {
  if (attachments.length === 0) return null;
  return (
    <View style={styles.grid}>
      {attachments.map((attachment, i) => (
        <View
          key={`${i} ${'uri' in attachment ? attachment.uri : attachment.thumbnail_1}`}
          style={styles.cell}
        >
          <AttachmentTile
            attachment={attachment}
            style={styles.tile}
            onPress={onPress && (() => onPress(attachment))}
            onRemove={onRemove && (() => onRemove(attachment))}
          />
        </View>
      ))}
    </View>
  );
}

const half = 5;
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -half },
  cell: { width: '25%', aspectRatio: 1, padding: half },
  tile: { flex: 1 },
});
