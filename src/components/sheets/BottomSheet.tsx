import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';

import { ActionButton } from './ActionButton';
import { CloseCross } from './CloseCross';
import { MessageBody } from './MessageBody';
import { useLayer } from './useLayer';

export type BottomSheetHandle = {
  /** The callback runs once when the member dismisses the sheet, not when it is closed by its handle. */
  openModal: (
    text?: string,
    subText?: string | null,
    isHtml?: boolean,
    buttonTitle?: string,
    onButton?: () => void,
    onClosed?: () => void,
    hasCoinsRain?: boolean,
  ) => void;
  closeModal: () => void;
};
type Props = { ref?: Ref<BottomSheetHandle>; header?: () => ReactNode };

/** A message that slides up from the bottom. */
export function BottomSheet({ ref, header }: Props) {
  const layer = useLayer();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  useImperativeHandle(ref, () => ({
    openModal: (text, subText, isHtml, buttonTitle, onButton, onClosed) => {
      const dismiss = () => {
        layer.close();
        if (onClosed) timer.current = setTimeout(onClosed, 400);
      };
      layer.open(
        () => (
          <View style={styles.sheet}>
            <CloseCross onPress={dismiss} />
            <MessageBody {...{ text, subText, isHtml, header }}>
              {!!buttonTitle && <ActionButton title={buttonTitle} onPress={() => onButton?.()} />}
            </MessageBody>
            <View style={styles.safeArea} />
          </View>
        ),
        { duration: 300, onRequestClose: dismiss },
      );
    },
    closeModal: layer.close,
  }));
  return null;
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  safeArea: { height: 10, marginTop: -10, backgroundColor: colors.boxColor },
});
