import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Attachment } from '../attachments';
import { AttachmentTile } from './AttachmentTile';

type Props<File extends Attachment> = {
  attachments: File[];
  onPress?: (attachment: File) => void;
  onRemove?: (attachment: File) => void;
};

/** Attachments, four in a row. */
export function AttachmentGrid<File extends Attachment>({ attachments, onPress, onRemove }: Props<File>) {
  const side = (useWindowDimensions().width - 2 * margin - 3 * gap) / 4;
  if (attachments.length === 0) return null;
  return (
    <View style={styles.grid}>
      {attachments.map((attachment, i) => (
        <AttachmentTile
          key={`${i} ${'uri' in attachment ? attachment.uri : attachment.thumbnail_1}`}
          attachment={attachment}
          style={{ width: side, height: side }}
          onPress={onPress && (() => onPress(attachment))}
          onRemove={onRemove && (() => onRemove(attachment))}
        />
      ))}
    </View>
  );
}

/** What lies beside the grid on the support pages. */
const margin = 15;
const gap = 10;
const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap } });
