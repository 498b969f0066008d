import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

type Props = {
  text?: string;
  subText?: string | null;
  isHtml?: boolean;
  buttonTitle?: string;
  onButton?: () => unknown;
  /** In place of the texts. */
  view?: ReactNode;
  header?: () => ReactNode;
  children?: ReactNode;
};

/** How wide a dialog becomes, and what lies beside its texts. */
export const widest = 600;
export const margin = 5;
const padding = 15;

/** The box of a message: what it says, and below it what can be done about it. */
export function MessageBody(props: Props) {
  const { text = '', subText, isHtml = false, buttonTitle, onButton, view, header, children } = props;
  const screen = useWindowDimensions();
  const width = Math.min(screen.width, widest) - 2 * (margin + padding);
  return (
    <View style={styles.box}>
      {header && <View style={styles.header}>{header()}</View>}
      <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
        {view ?? (
          <>
            {isHtml ? <HeadingWebview html={text} width={width} /> : <MyText>{text}</MyText>}
            {!!subText && (
              <MyText fontSize={12} color={colors.taskText} style={styles.subText}>
                {subText}
              </MyText>
            )}
          </>
        )}
      </ScrollView>
      {!!buttonTitle && (
        <View style={styles.button}>
          <NewGradientButton title={buttonTitle} onPress={onButton} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexShrink: 1, borderRadius: 10, backgroundColor: colors.boxColor, overflow: 'hidden' },
  header: { flexDirection: 'row' },
  scroll: { flexGrow: 0 },
  body: { padding },
  subText: { marginTop: 5 },
  button: { marginHorizontal: 10, marginBottom: 10 },
});
