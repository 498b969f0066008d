import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { HeadingWebview } from '@/components/html/HeadingWebview';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import { openScreen } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import type { NinetyDayContent } from '@/core/records/planning';
import { call, succeeded } from '@/core/server';
import { theme } from '@/core/theme';

import { historyPage } from '../api';
import { FoldingBox } from '../parts/FoldingBox';
import { HistoryRow } from '../parts/HistoryRow';
import { Amounts } from '../parts/plan/Amounts';
import { GraphComponent } from '../parts/plan/GraphComponent';
import { titleOf } from '../plan';

/** The member's finished 90-day plans: their answers, their earnings, or only the charts. */
export function NineDaysTackerHistoryList({ route }: ScreenProps<'_90daysHistoryList'>) {
  const { from, onlyGraph = false } = route.params;
  const isFormula = from === 'formula';
  const { width } = useWindowDimensions();
  const [texts, setTexts] = useState<NinetyDayContent>({});
  const [folded, setFolded] = useState<string[]>([]);
  const list = usePagedList({
    of: 'plans',
    load: async page => {
      const reply = await call(historyPage, { type: '90_day_plan', page });
      if (succeeded(reply)) setTexts(reply.ninety_day_content_settings ?? {});
      return reply;
    },
    rows: reply => reply.ninety_day_plans_history,
    pages: reply => Math.ceil((reply.total_count ?? 0) / 10),
  });
  const toggle = (id: string) =>
    setFolded(now => (now.includes(id) ? now.filter(other => other !== id) : [...now, id]));
  const intro = isFormula ? texts.formula_history_page_description : texts.tracker_history_page_description;
  return (
    <RootView>
      <Header text={isFormula ? '90 Day Formula Questions History' : '90 Day Tracker History'} />
      <PagedList
        shape="box"
        list={list}
        emptyLabel=""
        extraData={[texts, folded]}
        contentContainerStyle={styles.list}
        header={
          <View style={styles.intro}>
            <HeadingWebview html={intro} width={width - 2 * theme.gaps.sides} />
          </View>
        }
        renderRow={plan => {
          const title = titleOf(isFormula ? texts.formula_history_title : texts.tracker_history_title, plan);
          const params = { item: plan, content: texts };
          if (!onlyGraph)
            return (
              <HistoryRow
                title={title}
                onPress={() =>
                  isFormula
                    ? openScreen('_90daysFormulaHistoryDetail', params)
                    : openScreen('_90daysTrackerHistoryDetail', params)
                }
              >
                {!isFormula && <Amounts plan={plan} />}
              </HistoryRow>
            );
          return (
            <View style={styles.chart}>
              <FoldingBox title={title} isOpen={!folded.includes(plan._id)} onToggle={() => toggle(plan._id)}>
                <GraphComponent item={plan} />
              </FoldingBox>
            </View>
          );
        }}
      />
    </RootView>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 30 },
  intro: { paddingHorizontal: theme.gaps.sides, paddingTop: 10 },
  chart: { marginTop: 10, marginHorizontal: 15 },
});
