import { Platform, StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { closeLayer, openLayer, showAlert } from '@/core/feedback';
import { colors } from '@/core/theme';

const stay = 2000;

/** A short notice that leaves by itself. iOS has none: there an alert says it, under its own title. */
export function showToast(text: string, titleOfAlert = text) {
  if (Platform.OS === 'ios') return showAlert(titleOfAlert);
  const id = openLayer(
    () => (
      <View style={styles.toast}>
        <MyText align="center">{text}</MyText>
      </View>
    ),
    { place: 'toast' },
  );
  setTimeout(() => closeLayer(id), stay);
}

const styles = StyleSheet.create({
  toast: {
    maxWidth: '90%',
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 25,
    backgroundColor: colors.lightGray,
  },
});
