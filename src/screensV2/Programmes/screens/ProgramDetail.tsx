import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Tabs } from '@/components/buttons/Tabs';
import { NewHeader } from '@/components/layout/NewHeader';
import { RecordPage } from '@/components/layout/RecordPage';
import { useBackHandler } from '@/components/layout/useBackHandler';
import { showError } from '@/core/feedback';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useRecord } from '@/core/pages/useRecord';
import { call } from '@/core/server';

import { countView, programme } from '../api';
import { useFreshSound } from '../hooks/useFreshSound';
import { leave } from '../parts/leave';
import { ProgrammeTabContent } from '../parts/programme/ProgrammeTabContent';
import { programmeTabs } from '../tabs';

/** The member looks at one programme: what it is about, what it holds, and who else is in it. */
export function ProgramDetail({ route }: ScreenProps<'programDetail'>) {
  const { program_slug: slug = '', title, tab } = route.params.program;
  const { record, state, reload } = useRecord(programme, slug, {
    isOnce: true,
    onFailed: reply => showError(reply, 'Alert'),
  });
  useFreshSound(!!record?.program.audio_file);
  useEffect(() => {
    void call(countView, slug);
  }, [slug]);
  const [chosen, setChosen] = useState(tab);
  useBackHandler(() => {
    leave();
    return true;
  }, true);

  const tabs = record ? programmeTabs(record) : [];
  const shown = tabs.find(({ flag }) => flag === chosen) ?? tabs[0];
  return (
    <RecordPage
      shape="page"
      request={{ record, state, reload }}
      header={<NewHeader title={title || record?.program.title} onBackButtonPress={leave} />}
    >
      {record && shown && (
        <>
          <View style={styles.tabs}>
            <Tabs
              list={tabs}
              tab={tabs.indexOf(shown)}
              enableScroll
              changeTab={index => setChosen(tabs[index]?.flag)}
            />
          </View>
          <View style={styles.fill}>
            <ProgrammeTabContent key={shown.flag} tab={shown} reply={record} />
          </View>
        </>
      )}
    </RecordPage>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 10 },
  fill: { flex: 1 },
});
