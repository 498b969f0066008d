import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { MyTextField } from '@/components/fields/MyTextField';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { colors } from '@/core/theme';

type Props = { isVisible: boolean; closeLinkModal: () => void; onInsert: (link: string) => void };

/** Asks for a link's words and address. */
export const LinkDialog = ({ isVisible, closeLinkModal, onInsert }: Props) => (
  <Sheet
    isVisible={isVisible}
    onRequestClose={closeLinkModal}
    place="centre"
    animation="zoom"
    label="Insert Link"
  >
    <LinkForm closeLinkModal={closeLinkModal} onInsert={onInsert} />
  </Sheet>
);

function LinkForm({ closeLinkModal, onInsert }: Omit<Props, 'isVisible'>) {
  const [linkTitle, setLinkTitle] = useState('');
  const [link, setLink] = useState('');
  const insert = () => {
    if (!linkTitle) return showAlert('Alert', 'Please enter link title');
    if (!link) return showAlert('Alert', 'Please enter link');
    if (!/https?:\/\/\S/.test(link)) return showAlert('Alert', 'Link not valid');
    onInsert(`[${linkTitle}](${link.trim()})`);
    closeLinkModal();
  };
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <MyText type="B" fontSize={16} color={colors.golden}>
          Insert Link
        </MyText>
        <CrossBtn onPress={closeLinkModal} />
      </View>
      <MyTextField placeholder="Text to Display*" value={linkTitle} onChangeText={setLinkTitle} />
      <MyTextField
        placeholder="Link Address*"
        value={link}
        onChangeText={setLink}
        keyboardType="url"
        noCapitalize
      />
      <NewGradientButton title="Insert" onPress={insert} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    width: '90%',
    maxWidth: 420,
    padding: 15,
    gap: 12,
    borderRadius: 10,
    backgroundColor: colors.backgorund,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
