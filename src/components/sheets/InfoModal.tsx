import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseCross } from './CloseCross';
import { MessageBody, margin, widest } from './MessageBody';
import { useLayer } from './useLayer';

export type InfoModalHandle = {
  /** The button shows when it has a title; it does not close the dialog by itself. A view replaces the texts. */
  openModal: (
    text?: string,
    subText?: string | null,
    isHtml?: boolean,
    buttonTitle?: string,
    onButton?: () => unknown,
    view?: ReactNode,
  ) => void;
  closeModal: () => void;
};
type Props = { ref?: Ref<InfoModalHandle>; header?: () => ReactNode };

/** A message in the middle of the screen, with a close cross and at most one button. */
export function InfoModal({ ref, header }: Props) {
  const layer = useLayer();
  useImperativeHandle(ref, () => ({
    openModal: (text, subText, isHtml, buttonTitle, onButton, view) =>
      layer.open(
        close => (
          <DialogFrame onClose={close}>
            <MessageBody {...{ text, subText, isHtml, buttonTitle, onButton, view, header }} />
          </DialogFrame>
        ),
        { place: 'centre', animation: 'zoom', duration: 300, label: 'Message' },
      ),
    closeModal: layer.close,
  }));
  return null;
}

/** A box in the middle of the screen, with a cross above it. */
export const DialogFrame = ({ onClose, children }: { onClose: () => void; children: ReactNode }) => (
  <View style={styles.frame}>
    <CloseCross onPress={onClose} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: widest,
    paddingHorizontal: margin,
    marginVertical: 20,
  },
});
