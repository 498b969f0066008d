import { StyleSheet } from 'react-native';

import { Row } from '@/components/layout/boxes';
import { ItemCountView } from '@/components/states/ItemCountView';
import type { ProgrammeRecording } from '@/core/records/programme';

/** Where a recording comes from: its programme and its part of the vault. */
export function RecordingPills({ recording }: { recording: ProgrammeRecording }) {
  const { program_info, program = program_info, vault_category } = recording;
  const names = [program?.title, vault_category?.vault_title].filter(Boolean);
  if (names.length === 0) return null;
  return (
    <Row flexWrap="wrap" style={styles.row}>
      {names.map(name => (
        <ItemCountView key={name} text1={name} />
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({ row: { columnGap: 8 } });
