import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { CloseCross } from '@/components/sheets/CloseCross';
import { Sheet } from '@/components/sheets/Sheet';
import { colors } from '@/core/theme';

type Props = {
  label: string;
  isVisible: boolean;
  /** Closes it; without this it stays. */
  onClose?: () => void;
  ignoresBackdrop?: boolean;
  html?: string;
  button?: { title: string; onPress: () => unknown; loading?: boolean };
};

/** How wide the start-up popups become. */
export const widest = 600;
const padding = 15;

/** A text of the programme in the middle of the screen, with one thing to do about it. */
export function PopupBox({ label, isVisible, onClose, ignoresBackdrop, html, button }: Props) {
  const screen = useWindowDimensions();
  return (
    <Sheet
      isVisible={isVisible}
      place="centre"
      animation="zoom"
      label={label}
      ignoresBackdrop={ignoresBackdrop}
      onRequestClose={onClose}
    >
      <View style={styles.frame}>
        {onClose && <CloseCross onPress={onClose} />}
        <View style={styles.box}>
          {!!html && (
            <ScrollView style={styles.text}>
              <HeadingWebview html={html} width={Math.min(screen.width, widest) - 4 * padding} />
            </ScrollView>
          )}
          {button && <NewGradientButton {...button} />}
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', maxWidth: widest, flexShrink: 1, paddingHorizontal: padding },
  box: { flexShrink: 1, padding, borderRadius: 15, backgroundColor: colors.boxColor },
  text: { maxHeight: 500, flexGrow: 0, marginBottom: 10 },
});
