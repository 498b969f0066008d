import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import control from '@/assets/icons/tab_control.png';
import feed from '@/assets/icons/tab_feed.png';
import journal from '@/assets/icons/tab_journal.png';
import menu from '@/assets/icons/tab_menu.png';
import missions from '@/assets/icons/tab_missions.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import { storage } from '@/core/platform/storage';
import { StorageKey } from '@/core/session/storageKeys';
import { colors, ownColors, theme } from '@/core/theme';

const texts = [
  'This is your navigation menu which will bring you to all sections of Orivel.',
  'This is your quick access menu, for messages, notifications & accessing your profile.',
  'Welcome to Mission Control! Watch the video above to get an idea of what exactly this is.',
];
const tabs = { MC: control, Daily: journal, Feed: feed, Missions: missions, Menu: menu };
/** The tutorial was meant to be longer. */
const announced = 8;
const headerHeight = 60;

/** Whether this device has not seen the tour yet. From now on it has. */
async function checkIntro() {
  const isNew = (await storage.getItem(StorageKey.intro)) === null;
  if (isNew) await storage.setItem(StorageKey.intro, 'true');
  return isNew;
}

/** Shows a new member around, once: the tabs, the header, the film. `filmEnd` is where the film ends. */
export function Tour({ filmEnd }: { filmEnd: number }) {
  const [step, setStep] = useState(-1);
  useEffect(() => {
    let isHere = true;
    checkIntro().then(
      isNew => isHere && isNew && setStep(0),
      () => console.log('the tour could not be kept'),
    );
    return () => {
      isHere = false;
    };
  }, []);
  const isOn = step >= 0 && step < texts.length;
  const place = [{ bottom: 90 }, { top: headerHeight }, { top: filmEnd }][step];
  return (
    <Sheet isVisible={isOn} onRequestClose={() => setStep(-1)} place="free" label="Orivel Tutorial">
      <View style={styles.shade} />
      {step === 0 && <TabsReplica />}
      {step === 2 && <View style={[styles.ring, styles.onFilm, { top: filmEnd - 160 }]} />}
      <View style={[styles.bubble, place]}>
        <View style={styles.row}>
          <MyText type="B" color={colors.black}>
            Orivel Tutorial
          </MyText>
          <MyText type="B" color={colors.black}>
            {step + 1}/{announced}
          </MyText>
        </View>
        <MyText color={colors.black}>{texts[step]}</MyText>
        <View style={styles.row}>
          <Touchable hitSlop={theme.main.hitSlop} onPress={() => setStep(-1)}>
            <MyText type="B" color={colors.grayText2}>
              Skip
            </MyText>
          </Touchable>
          <Touchable hitSlop={theme.main.hitSlop} onPress={() => setStep(step + 1)}>
            <MyText type="B" color={colors.black}>
              Next
            </MyText>
          </Touchable>
        </View>
      </View>
    </Sheet>
  );
}

/** The tab bar once more, above the dimmed screen. */
const TabsReplica = () => (
  <View style={styles.tabs}>
    {Object.entries(tabs).map(([name, icon]) => (
      <View key={name} style={styles.tab}>
        {name === 'MC' && <View style={[styles.ring, styles.onTab]} />}
        <Image source={icon} style={styles.icon} tintColor={colors.white} />
        <MyText fontSize={12}>{name}</MyText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: ownColors.selectionShade },
  bubble: {
    position: 'absolute',
    left: 20,
    right: 20,
    gap: 15,
    padding: 15,
    borderWidth: 3,
    borderRadius: 20,
    borderColor: colors.primary3,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  ring: {
    position: 'absolute',
    width: 70,
    height: 70,
    borderWidth: 2,
    borderRadius: 35,
    borderColor: colors.golden,
  },
  onFilm: { left: '50%', marginLeft: -35 },
  onTab: { top: -1 },
  tabs: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 70,
    flexDirection: 'row',
    borderWidth: 1,
    borderBottomWidth: 0,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    borderColor: colors.tabDisbaleColor,
    backgroundColor: colors.backgorundNew3,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  icon: { width: 22, height: 22 },
});
