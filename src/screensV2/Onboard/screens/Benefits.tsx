import { Image, ScrollView, StyleSheet, View } from 'react-native';

import community from '@/assets/icons/benefit_community.png';
import focus from '@/assets/icons/benefit_focus.png';
import mindset from '@/assets/icons/benefit_mindset.png';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { OrivelLogo } from '@/components/images/OrivelLogo';
import { RootImageView } from '@/components/layout/RootImageView';
import { MyText } from '@/components/text/MyText';
import { replaceScreen } from '@/core/navigation';
import { colors, theme } from '@/core/theme';

import { column } from '../parts/column';

const benefits = [
  {
    icon: mindset,
    heading: 'Mindset Growth and Development',
    lines: [
      'Structured learning to maximise potential',
      'Goal setting and achieving activities',
      'Learning Motivation',
    ],
  },
  {
    icon: focus,
    heading: 'Productivity & Accountability',
    lines: [
      'Progress tracking and motivation that lasts',
      'Focus, clarity and calmness of mind',
      'Monthly check ins and progress report',
    ],
  },
  {
    icon: community,
    heading: 'Positive, Mastermind Community',
    lines: [
      'Connect, create and collaborate',
      'Growth challenges and rewards',
      'Quarterly workshops and masterminding',
    ],
  },
];

/** A guest reads what the programme brings. */
export const Benefits = () => (
  <RootImageView>
    <ScrollView contentContainerStyle={styles.column} showsVerticalScrollIndicator={false}>
      <OrivelLogo />
      <MyText style={[theme.main.topHeading, styles.centred]} role="heading">
        Welcome to Orivel
      </MyText>
      <MyText style={[theme.main.description2, styles.text]}>
        One place for all your personal and professional development needs. Embark on a transformative
        journey, tailored to your personal growth
      </MyText>
      <MyText style={[theme.main.headingWhite, styles.key]}>Key Benefits;</MyText>
      {benefits.map(({ icon, heading, lines }) => (
        <View key={heading} style={styles.benefit}>
          <View style={styles.row}>
            <Image source={icon} style={styles.icon} tintColor={colors.primary2} />
            <MyText style={[theme.main.heading, styles.fill]}>{heading}</MyText>
          </View>
          {lines.map((line, i) => (
            <View key={line} style={styles.line}>
              {i < lines.length - 1 && <View style={styles.stem} />}
              <View style={styles.elbow} />
              <MyText style={theme.main.description2}>{line}</MyText>
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
    <View style={styles.foot}>
      <NewGradientButton title="get started" onPress={() => replaceScreen('Survey')} />
    </View>
  </RootImageView>
);

const stroke = { position: 'absolute', left: 14, borderColor: colors.gray13 } as const;
const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { ...column, paddingBottom: 20 },
  foot: { ...column, paddingBottom: 20 },
  centred: { textAlign: 'center', marginTop: 30 },
  text: { textAlign: 'center', marginTop: 10 },
  key: { marginTop: 25 },
  benefit: { marginTop: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 30, height: 30 },
  line: { paddingLeft: 42, paddingVertical: 6 },
  // The stem leads down to the next line, the elbow from it to this one
  stem: { ...stroke, top: 0, bottom: 0, borderLeftWidth: 1 },
  elbow: {
    ...stroke,
    top: 0,
    bottom: '50%',
    width: 18,
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderBottomLeftRadius: 8,
  },
});
