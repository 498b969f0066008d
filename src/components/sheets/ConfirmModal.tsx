import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { MyWebviewNew } from '@/components/html/MyWebviewNew';
import { colors, theme } from '@/core/theme';

import { CloseCross } from './CloseCross';
import { dialogStyles } from './InfoModal';
import { MessageBody } from './MessageBody';
import { useLayer } from './useLayer';

export type ConfirmModalHandle = {
  openModal: (text?: string, subText?: string | null, isHtml?: boolean, onYes?: () => void) => void;
  closeModal: () => void;
};
type Props = { ref?: Ref<ConfirmModalHandle>; header?: () => ReactNode };

/** A question in the middle of the screen. Only "Yes" does something, 200 ms later, when the dialog has left. */
export function ConfirmModal({ ref, header }: Props) {
  const layer = useLayer();
  useImperativeHandle(ref, () => ({
    openModal: (text = '', subText, isHtml, onYes) => {
      let isAnswered = false;
      const yes = (close: () => void) => {
        if (isAnswered) return;
        isAnswered = true;
        close();
        setTimeout(() => onYes?.(), 200);
      };
      const question = (
        <>
          {isHtml ? <MyWebviewNew html={text} /> : <Text style={theme.main.title}>{text}</Text>}
          {!!subText && <Text style={styles.subText}>{subText}</Text>}
        </>
      );
      layer.open(
        close => (
          <View style={dialogStyles.frame}>
            <CloseCross onPress={close} />
            <MessageBody view={question} header={header}>
              <View style={styles.answers}>
                <Answer text="No" onPress={close} />
                <Answer text="Yes" onPress={() => yes(close)} />
              </View>
            </MessageBody>
          </View>
        ),
        { place: 'centre', animation: 'zoom', duration: 300 },
      );
    },
    closeModal: layer.close,
  }));
  return null;
}

const Answer = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" style={styles.answer} onPress={onPress}>
    <Text style={styles.answerText}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  subText: { ...theme.main.description, marginTop: 5 },
  answers: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
  answer: { paddingHorizontal: 30, paddingVertical: 10 },
  answerText: {
    fontFamily: theme.fonts.medium,
    fontSize: theme.textSize.title,
    color: colors.primary2,
    includeFontPadding: false,
  },
});
