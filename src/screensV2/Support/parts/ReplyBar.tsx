import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import attachment from '@/assets/icons/attachment.png';
import send from '@/assets/icons/send.png';
import { HtmlEditor } from '@/components/fields/HtmlEditor';
import { HeaderIcon } from '@/components/layout/HeaderIcon';
import { ImagePickerModalExtended } from '@/components/sheets/ImagePickerModalExtended';
import type { PictureSizes } from '@/core/records/mission';
import { colors } from '@/core/theme';

import type { useReply } from '../hooks/useReply';
import { AttachmentTile, RemoveButton } from './AttachmentTile';

type Props = { reply: ReturnType<typeof useReply>; onAttachment: (attachment: PictureSizes) => void };

/** Where the member writes to the staff, with formatting and attachments. */
export function ReplyBar({ reply: { editor, ...reply }, onAttachment }: Props) {
  const [isPicking, setIsPicking] = useState(false);
  return (
    <View style={styles.bar}>
      {reply.images.length > 0 && (
        <ScrollView horizontal style={styles.images} contentContainerStyle={styles.imageRow}>
          {reply.images.map((image, i) => (
            <AttachmentTile
              key={`${i} ${image.thumbnail_1}`}
              attachment={image}
              style={styles.image}
              onPress={() => onAttachment(image)}
              onRemove={() => reply.detach(image)}
            />
          ))}
        </ScrollView>
      )}
      <HtmlEditor
        key={reply.sentBefore}
        ref={editor}
        html={reply.message}
        onChange={reply.write}
        placeholder="Type a message..."
        height={80}
        maxHeight={200}
        hasKeyboardTool
        isLocked={reply.running === 'send'}
        beside={
          <View style={styles.buttons}>
            <HeaderIcon icon={attachment} label="Attach" marginRight={0} action={() => setIsPicking(true)} />
            <HeaderIcon icon={send} label="Send" marginRight={0} action={reply.send} />
          </View>
        }
      />
      {reply.editing !== '' && <RemoveButton label="Cancel editing" onPress={reply.cancelEditing} />}
      <ImagePickerModalExtended
        isVisible={isPicking}
        documentPickerBtn
        onCancel={() => setIsPicking(false)}
        onImagePickerOpen={() => setIsPicking(false)}
        onImagePicked={file => void reply.attach(file)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    marginTop: 10,
    marginHorizontal: 10,
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.borderColor3,
  },
  images: {
    flexGrow: 0,
    marginBottom: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.borderColor3,
  },
  imageRow: { gap: 14, paddingTop: 8, paddingRight: 8, paddingBottom: 10 },
  image: { width: 80, height: 80 },
  buttons: { justifyContent: 'space-between' },
});
