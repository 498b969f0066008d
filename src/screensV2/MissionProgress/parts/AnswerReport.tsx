import { StyleSheet, View, type ViewProps } from 'react-native';

import { ComparisonChart } from '@/components/charts/ComparisonChart';
import { MissionGraph2 } from '@/components/charts/MissionGraph2';
import { PieGraph } from '@/components/charts/PieGraph';
import { makeGraphData, prepareLineChartData } from '@/components/charts/series';
import { colors } from '@/core/theme';

import type { DashboardReply } from '../records';
import { Heading } from './MissionHome';
import { ReportQuestionView } from './ReportQuestionView';

type Props = {
  look: DashboardReply;
  /** Whether the bars have grown, and what tells where they are. */
  showData?: boolean;
  bars?: Pick<ViewProps, 'onLayout'>;
  /** Whether each pie has its heading, also below the bars. */
  namesPies?: boolean;
};

/** All that a member answered and wrote in a mission: charts, and a card for each day, the last one open. */
export function AnswerReport({ look, showData, bars: place, namesPies = false }: Props) {
  const { mcq_graph_data: pies = [], report_data: days = [] } = look;
  const comparison = prepareLineChartData(look.on_screen_graph_data);
  const { bars, questions } = makeGraphData(look.structured_graph_data);
  return (
    <>
      {comparison && (
        <>
          <Heading>Comparison Graph</Heading>
          <ComparisonChart data={comparison} />
        </>
      )}
      {bars.length > 0 && (
        <>
          <Heading>Mission Report Graph Overview</Heading>
          <View {...place}>
            <MissionGraph2 noheading data={bars} questions={questions} showData={showData} />
          </View>
        </>
      )}
      {pies.map((data, i) => (
        <View key={i}>
          {(namesPies || bars.length === 0) && <Heading>Mission Report Graph Overview</Heading>}
          <View style={styles.pie}>
            <PieGraph data={data} />
          </View>
        </View>
      ))}
      {days.length > 0 && <Heading>Mission Report Detail Overview</Heading>}
      {days.map((schedule, i) => (
        <ReportQuestionView key={schedule._id} schedule={schedule} defaultOpen={i === days.length - 1} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  pie: { marginTop: 10, padding: 10, borderRadius: 10, backgroundColor: colors.boxColor },
});
