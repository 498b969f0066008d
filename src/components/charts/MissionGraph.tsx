import { useWindowDimensions, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import type { ScaleAnswerRow } from '@/core/records/missionLook';
import { colors, theme } from '@/core/theme';

import { LineChart } from './LineChart';

type Props = {
  replies: Pick<ScaleAnswerRow, 'date' | 'answer_statement'>[];
  lable: string;
  min: number;
  max: number;
};

/** The answers to one question as a line. */
export function MissionGraph({ replies, lable, min, max }: Props) {
  const { width } = useWindowDimensions();
  const line = { data: replies.map(reply => reply.answer_statement), color: colors.primary2, legend: lable };
  return (
    <View>
      <MyText type="M" fontSize={theme.textSize.title} color={colors.golden}>
        {lable}
      </MyText>
      <LineChart
        labels={replies.map(({ date }) => date)}
        lines={[line]}
        width={width}
        height={150}
        least={min}
        most={max}
        sections={4}
      />
    </View>
  );
}
