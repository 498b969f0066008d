import { Image, ScrollView, StyleSheet, View } from 'react-native';
import coins from '@/assets/icons/coins.png';
import diary from '@/assets/icons/diary.png';
import flag from '@/assets/icons/flag.png';
import medal from '@/assets/icons/medal.png';
import { NewOutlinedButton } from '@/components/buttons/NewOutlinedButton';
import { OrivelLogo } from '@/components/images/OrivelLogo';
import { RootImageView } from '@/components/layout/RootImageView';
import { MyText } from '@/components/text/MyText';
import { openScreen } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { colors, theme } from '@/core/theme';

import { column } from '../parts/column';
import { StartMissionButton } from '../parts/StartMissionButton';

const steps = [
  {
    icon: diary,
    title: 'Daily Kestrix',
    text: 'Daily Mentor Message, audio and gratitude journaling.',
  },
  {
    icon: flag,
    title: 'Activate Missions',
    text: 'Unlock mindset missions that align with your personal goals and activate success through structured learning.',
  },
  {
    icon: medal,
    title: 'Achieve Badges',
    text: 'Achieve badges by completing missions to unlock a series of other levels of growth and expansion.',
  },
  {
    icon: coins,
    title: 'Accumulate Coins',
    text: 'Consistency pays off! Earn coins each day when you complete your missions. Spend these within orivel, or invest in more missions and growth.',
  },
];

/** A new member reads how the programme goes, and starts the first mission. */
export function HowitWorks({ route }: ScreenProps<'howItWorks'>) {
  const mission = route.params?.mission;
  return (
    <RootImageView>
      <ScrollView contentContainerStyle={styles.column} showsVerticalScrollIndicator={false}>
        <OrivelLogo />
        <MyText style={[theme.main.topHeading, styles.heading]} role="heading">
          How it Works
        </MyText>
        <MyText style={[theme.main.description2, styles.intro]}>
          Orivel is simple, just 4 steps and you change your life!
        </MyText>
        {steps.map(({ icon, title, text }, i) => (
          <View key={title} style={styles.step}>
            <View style={styles.mark}>
              <Image source={icon} style={styles.icon} tintColor={colors.primary2} resizeMode="contain" />
              <View style={styles.number}>
                <MyText type="B" fontSize={12} color={colors.black} maxFontSizeMultiplier={1.2}>
                  {i + 1}
                </MyText>
              </View>
            </View>
            <View style={styles.words}>
              <MyText style={theme.main.heading}>{title}</MyText>
              <MyText style={[theme.main.description2, styles.text]}>{text}</MyText>
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <StartMissionButton mission={mission} />
        <NewOutlinedButton title="Orivel Tour" onPress={() => openScreen('apptour', { mission })} />
      </View>
    </RootImageView>
  );
}

const styles = StyleSheet.create({
  column: { ...column, paddingBottom: 20 },
  foot: { ...column, paddingBottom: 20 },
  heading: { textAlign: 'center', marginTop: 30 },
  intro: { textAlign: 'center', marginVertical: 10, marginHorizontal: 20 },
  step: { flexDirection: 'row', gap: 15, marginTop: 20 },
  mark: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.iconSelectedBgColor,
  },
  icon: { width: 28, height: 28 },
  number: {
    position: 'absolute',
    top: -6,
    left: -6,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: colors.primary2,
  },
  words: { flex: 1 },
  text: { marginTop: 5 },
});
