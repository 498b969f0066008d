import { StyleSheet, View } from 'react-native';

import { NewRadioBtn } from '@/components/buttons/NewRadioBtn';
import { Touchable } from '@/components/buttons/Touchable';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';
import { type Scope, scopes } from '../scopes';

type Props = {
  title: string;
  isVisible: boolean;
  scope: Scope;
  onChoose: (scope: Scope) => void;
  onCancel: () => void;
  onAgree: () => void;
};

/** Asks how much of a recurring event is meant. Only its two buttons close it. */
export const ScopeDialog = ({ title, isVisible, scope, onChoose, onCancel, onAgree }: Props) => (
  <Sheet isVisible={isVisible} place="centre" animation="zoom" isDismissible={false} label={title}>
    <View style={styles.box}>
      <MyText type="B" fontSize={16} role="heading">
        {title}
      </MyText>
      {scopes.map(({ title: label, value }) => (
        <NewRadioBtn key={value} label={label} value={value === scope} onPress={() => onChoose(value)} />
      ))}
      <View style={styles.answers}>
        <Answer text="CANCEL" onPress={onCancel} />
        <Answer text="AGREE" onPress={onAgree} />
      </View>
    </View>
  </Sheet>
);

const Answer = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable style={styles.answer} onPress={onPress}>
    <MyText type="M" color={colors.golden}>
      {text}
    </MyText>
  </Touchable>
);

const styles = StyleSheet.create({
  box: {
    width: 340,
    maxWidth: '92%',
    padding: 20,
    paddingBottom: 10,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: colors.boxBorder,
    backgroundColor: colors.backgorund2,
  },
  answers: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 15, gap: theme.gaps.itemGap },
  answer: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
});
