import { ScrollView, StyleSheet, View } from 'react-native';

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

/** A text of the programme in the middle of the screen, with one thing to do about it. */
export const PopupBox = ({ label, isVisible, onClose, ignoresBackdrop, html, button }: Props) => (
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
            <HeadingWebview html={html} />
          </ScrollView>
        )}
        {button && <NewGradientButton {...button} />}
      </View>
    </View>
  </Sheet>
);

const styles = StyleSheet.create({
  frame: { width: '100%', maxWidth: 600, flexShrink: 1, paddingHorizontal: 15 },
  box: { flexShrink: 1, padding: 15, borderRadius: 15, backgroundColor: colors.boxColor },
  text: { maxHeight: 500, flexGrow: 0, marginBottom: 10 },
});
