import { StyleSheet, View } from 'react-native';

import { MyCheckbox } from '@/components/buttons/MyCheckbox';

import type { PollInput } from './draft';
import { ExpiryFields, OptionFields, PrivacyField } from './editorParts';

type Props = { value: PollInput; onChange: (next: PollInput) => void };

/** What members can vote on, how, and until when. */
export function PollEditor({ value, onChange }: Props) {
  const { options, isMultiple } = value;
  return (
    <View style={styles.editor}>
      <ExpiryFields value={value} onChange={expiry => onChange({ ...value, ...expiry })} />
      <OptionFields options={options} onChange={next => onChange({ ...value, options: next })} />
      <View>
        <MyCheckbox
          label="Allow Selecting Multiple Options"
          value={isMultiple}
          onPress={() => onChange({ ...value, isMultiple: !isMultiple })}
        />
        <PrivacyField value={value} onChange={onChange} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ editor: { gap: 10, marginHorizontal: 15 } });
