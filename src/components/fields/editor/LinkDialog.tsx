import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { colors, theme } from '@/core/theme';

import { MyTextField } from '../MyTextField';
import { linkAddress } from './address';

type Props = { onAdd: (address: string) => void; onClose: () => void };

/** Asks for the address of a link. */
export function LinkDialog({ onAdd, onClose }: Props) {
  const [text, setText] = useState('');
  const add = () => {
    const address = linkAddress(text);
    if (!address) return showAlert('Please enter the link');
    onAdd(address);
    onClose();
  };
  return (
    <View style={styles.box}>
      <MyText type="M" fontSize={16} color={colors.golden2}>
        Insert Link
      </MyText>
      <MyText color={colors.silver}>Please enter the link</MyText>
      <MyTextField
        aria-label="Link"
        value={text}
        onChangeText={setText}
        keyboardType="url"
        noCapitalize
        onRef={handle => handle?.textInput?.focus()}
      />
      <View style={styles.buttons}>
        <Touchable style={styles.button} onPress={onClose}>
          <MyText color={colors.golden}>Cancel</MyText>
        </Touchable>
        <Touchable style={styles.button} onPress={add}>
          <MyText color={colors.golden}>Add</MyText>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: theme.gaps.itemGap,
    marginHorizontal: 15,
    padding: 20,
    borderRadius: 10,
    backgroundColor: colors.boxColor,
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
  button: { padding: 10 },
});
