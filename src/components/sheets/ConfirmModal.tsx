import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { MyWebviewNew } from '@/components/html/MyWebviewNew';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import { DialogFrame } from './InfoModal';
import { MessageBody } from './MessageBody';
import { useLayer } from './useLayer';

export type ConfirmModalHandle = {
  openModal: (text?: string, subText?: string | null, isHtml?: boolean, onYes?: () => void) => void;
  closeModal: () => void;
};
type Props = { ref?: Ref<ConfirmModalHandle>; header?: () => ReactNode };

/** A question in the middle of the screen. Only "Yes" does something: once, 200 ms later. */
export function ConfirmModal({ ref, header }: Props) {
  const layer = useLayer();
  useImperativeHandle(ref, () => ({
    openModal: (text = '', subText, isHtml, onYes) => {
      let isAnswered = false;
      const yes = () => {
        if (isAnswered) return;
        isAnswered = true;
        layer.close();
        setTimeout(() => onYes?.(), 200);
      };
      const question = (
        <>
          {isHtml ? <MyWebviewNew html={text} /> : <MyText style={theme.main.title}>{text}</MyText>}
          {!!subText && <MyText style={[theme.main.description, styles.subText]}>{subText}</MyText>}
        </>
      );
      layer.open(
        close => (
          <DialogFrame onClose={close}>
            <MessageBody view={question} header={header}>
              <View style={styles.answers}>
                <Answer text="No" onPress={close} />
                <Answer text="Yes" onPress={yes} />
              </View>
            </MessageBody>
          </DialogFrame>
        ),
        { place: 'centre', animation: 'zoom', duration: 300, label: 'Question' },
      );
    },
    closeModal: layer.close,
  }));
  return null;
}

const Answer = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable style={styles.answer} onPress={onPress}>
    <MyText type="M" fontSize={theme.textSize.title} color={colors.primary2}>
      {text}
    </MyText>
  </Touchable>
);

const styles = StyleSheet.create({
  subText: { marginTop: 5 },
  answers: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
  answer: { paddingHorizontal: 30, paddingVertical: 10 },
});
