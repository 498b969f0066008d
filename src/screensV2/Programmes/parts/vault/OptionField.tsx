import { StyleSheet, View } from 'react-native';

import down from '@/assets/icons/chevron_down.png';
import { MyChip } from '@/components/buttons/MyChip';
import { Touchable } from '@/components/buttons/Touchable';
import { MyToucahleTextField } from '@/components/fields/MyToucahleTextField';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import type { VaultOption } from '../../api';

export const optionTitle = ({ title, vault_title }: VaultOption) => title ?? vault_title ?? '';

type Props = {
  label: string;
  chosen: VaultOption[];
  onChange: (chosen: VaultOption[]) => void;
  /** Opens the list to choose from. */
  onOpen: () => void;
};

/** A field with what is chosen of a list. */
export const OptionField = ({ label, chosen, onChange, onOpen }: Props) => (
  <View>
    <MyToucahleTextField
      label={label}
      icon={down}
      rootStyle={styles.field}
      onIconPress={onOpen}
      customView={() => (
        // Presses beside the chips open the list, too; keyboards and screen readers find the arrow
        <Touchable accessible={false} role="none" tabIndex={-1} style={styles.chips} onPress={onOpen}>
          {chosen.map(option => (
            <MyChip
              key={option._id}
              title={optionTitle(option)}
              onPress={() => onChange(chosen.filter(({ _id }) => _id !== option._id))}
            />
          ))}
        </Touchable>
      )}
    />
    {chosen.length > 0 && <ClearLink of={label} onPress={() => onChange([])} />}
  </View>
);

/** At the right end of a field's label: empties the field. */
export const ClearLink = ({ of, onPress }: { of: string; onPress: () => void }) => (
  <View style={styles.clear}>
    <MyText fontSize={13} color={colors.golden} aria-label={`Clear ${of}`} onPress={onPress}>
      Clear
    </MyText>
  </View>
);

const styles = StyleSheet.create({
  field: { height: 'auto', minHeight: 50, paddingVertical: 5 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 40 },
  clear: { position: 'absolute', top: 0, right: 0 },
});
