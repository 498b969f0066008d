import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewOutlinedButton } from '@/components/buttons/NewOutlinedButton';
import { DateTimeField } from '@/components/fields/DateTimeField';
import { ChoiceSheet } from '@/components/sheets/ChoiceSheet';
import { SidePanel } from '@/components/sheets/SidePanel';
import { call, succeeded } from '@/core/server';

import { type VaultOption, vaultOptions } from '../../api';
import { noFilter, toggled, type VaultFilter } from '../../vaultFilter';
import { ClearLink, OptionField, optionTitle } from './OptionField';

type Props = { isVisible: boolean; onClose: () => void; applyTheFilter: (filter: VaultFilter) => void };
type Options = { program: VaultOption[]; category: VaultOption[] };

const lists = { program: 'Programmes', category: 'Categories' } as const;
const days = { startDate: 'From Date', endDate: 'To Date' } as const;
const keysOf = <Names extends object>(names: Names) => Object.keys(names) as (keyof Names)[];

/** Chooses which recordings the vault shows. What is chosen stays here until it is applied, also when it closes. */
export function VaultFilterModal({ isVisible, onClose, applyTheFilter }: Props) {
  const [filter, setFilter] = useState(noFilter);
  const [options, setOptions] = useState<Options>({ program: [], category: [] });
  const [choosing, setChoosing] = useState<keyof Options>();
  const change = (part: Partial<VaultFilter>) => setFilter(now => ({ ...now, ...part }));

  useEffect(() => {
    if (!isVisible) return;
    void call(vaultOptions, undefined).then(reply => {
      if (succeeded(reply))
        setOptions({ program: reply.program ?? [], category: reply.vault_category ?? [] });
    });
  }, [isVisible]);

  const offered = choosing ? options[choosing] : [];
  const apply = (next: VaultFilter) => {
    setFilter(next);
    applyTheFilter(next);
    onClose();
  };
  return (
    <>
      <SidePanel title="Filters" isVisible={isVisible} onClose={onClose}>
        <ScrollView contentContainerStyle={styles.fields} keyboardShouldPersistTaps="handled">
          {keysOf(lists).map(kind => (
            <OptionField
              key={kind}
              label={lists[kind]}
              chosen={filter[kind]}
              onChange={chosen => change({ [kind]: chosen })}
              onOpen={() => setChoosing(kind)}
            />
          ))}
          {keysOf(days).map(day => (
            <View key={day}>
              <DateTimeField
                mode="date"
                label={days[day]}
                value={filter[day] ?? ''}
                onChange={value => change({ [day]: value })}
              />
              {filter[day] && <ClearLink of={days[day]} onPress={() => change({ [day]: null })} />}
            </View>
          ))}
        </ScrollView>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <NewOutlinedButton title="Clear" onPress={() => apply(noFilter)} />
          </View>
          <View style={styles.button}>
            <NewGradientButton title="Filter" onPress={() => apply(filter)} />
          </View>
        </View>
      </SidePanel>
      <ChoiceSheet
        title={choosing ? lists[choosing] : ''}
        isVisible={choosing !== undefined}
        onClose={() => setChoosing(undefined)}
        choices={offered.map(option => ({ title: optionTitle(option), value: option._id }))}
        chosen={choosing ? filter[choosing].map(({ _id }) => _id) : []}
        isMultiple
        onChoose={id => {
          const option = offered.find(({ _id }) => _id === id);
          if (choosing && option) change({ [choosing]: toggled(filter[choosing], option) });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 15, paddingBottom: 20, gap: 20 },
  buttons: { flexDirection: 'row', gap: 10, padding: 15 },
  button: { flex: 1 },
});
