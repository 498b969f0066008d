import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionButton } from './ActionButton';
import { CloseCross } from './CloseCross';
import { MessageBody } from './MessageBody';
import { useLayer } from './useLayer';

export type InfoModalHandle = {
  /** The button shows when it has a title; it does not close the dialog by itself. A view replaces the texts. */
  openModal: (
    text?: string,
    subText?: string | null,
    isHtml?: boolean,
    buttonTitle?: string,
    onButton?: () => void,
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
          <View style={dialogStyles.frame}>
            <CloseCross onPress={close} />
            <MessageBody {...{ text, subText, isHtml, view, header }}>
              {!!buttonTitle && <ActionButton title={buttonTitle} onPress={() => onButton?.()} />}
            </MessageBody>
          </View>
        ),
        { place: 'centre', animation: 'zoom', duration: 300 },
      ),
    closeModal: layer.close,
  }));
  return null;
}

export const dialogStyles = StyleSheet.create({
  frame: { flexShrink: 1, alignSelf: 'stretch', marginHorizontal: 5, marginVertical: 20 },
});
