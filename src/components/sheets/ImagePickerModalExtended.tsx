import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';

import { showAlert } from '@/core/feedback';
import { chooseDocuments, choosePictures, type PickedPicture, takePicture } from '@/core/platform/pickers';
import type { LocalFile } from '@/core/platform/upload';
import { ownColors } from '@/core/theme';

import { PickerBody } from './ImagePickerModal';
import { Sheet } from './Sheet';

/** A document has no width. */
export type PickedFile = LocalFile & Partial<PickedPicture>;
type Props = {
  isVisible?: boolean;
  /** The caller hides the sheet here, and in `onImagePickerOpen`. */
  onCancel?: () => void;
  onImagePickerOpen?: () => void;
  /** Offers documents in place of the photo library. */
  documentPicker?: boolean;
  /** Offers documents beside it. */
  documentPickerBtn?: boolean;
} & (
  | { multiple?: false; onImagePicked: (picked: PickedFile) => void }
  | { multiple: true; onImagePicked: (picked: PickedFile[]) => void }
);

/** Lets the member choose where a picture or file comes from, and picks it there. */
export function ImagePickerModalExtended(props: Props) {
  const { isVisible = false, onCancel, onImagePickerOpen, multiple = false } = props;
  const { documentPicker = false, documentPickerBtn = false } = props;
  const isThere = useRef(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
      clearTimeout(timer.current);
    };
  }, []);

  const open = async (pick: () => Promise<PickedFile[] | undefined>, problem: string) => {
    const picked = await pick();
    if (!isThere.current) return;
    if (!picked) return showAlert('Alert', problem);
    const [first] = picked;
    if (!first) return;
    if (props.multiple) props.onImagePicked(picked);
    else props.onImagePicked(first);
  };
  const choose = (...choice: Parameters<typeof open>) => {
    onImagePickerOpen?.();
    // A browser opens its chooser only in the press itself; a phone only after the sheet has gone
    if (Platform.OS === 'web') void open(...choice);
    else timer.current = setTimeout(() => void open(...choice), 1000);
  };
  const documents = {
    label: 'File Manager',
    onPress: () => choose(() => chooseDocuments(multiple), 'This file could not be opened.'),
  };
  const gallery = {
    label: 'Photo Gallery',
    onPress: () => choose(() => choosePictures(multiple ? 100 : 1), 'This picture could not be opened.'),
  };
  const camera = {
    label: 'Camera',
    onPress: () => choose(takePicture, 'The camera could not be opened.'),
  };
  return (
    <Sheet isVisible={isVisible} onRequestClose={onCancel} label="Choose where from">
      <PickerBody
        color={ownColors.pickerSheet}
        choices={[
          ...(documentPickerBtn && !documentPicker ? [documents] : []),
          documentPicker ? documents : gallery,
          camera,
        ]}
        onCancel={onCancel}
      />
    </Sheet>
  );
}
