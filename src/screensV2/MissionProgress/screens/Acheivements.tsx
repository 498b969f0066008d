import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import coin from '@/assets/icons/coin1.png';
import diamond from '@/assets/icons/diamond_filled.png';
import kestrix from '@/assets/icons/kestrix.png';
import { Icon } from '@/components/images/Icon';
import { ProgressImage } from '@/components/images/ProgressImage';
import { RootView } from '@/components/layout/RootView';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { numFormatter } from '@/core/text';
import { colors, ownColors, theme } from '@/core/theme';

import { GlowView2 } from '../parts/GlowView2';

/** Each badge with its picture and the one it gets once it is earned. */
const badges = [
  ['Kestrix', 'b7d935e2-1155-4b59-a9c0-6f2e5abe9f6e', 'bdac6e20-5444-4612-935d-b348f35bff35'],
  ['Brannic', '8dce5bc9-f170-41c8-ab48-4bb54bdac366', 'f48b030b-db53-4126-846a-b44246ac8a28'],
  ['Veltra', '998387a4-57a3-4c94-ae11-6c95806afe38', '72e60c03-2055-4376-9ed6-2e90aa2135c7'],
  ['Zerith', 'b3dcca36-7204-437e-bf57-237d0026c3c1', '2119d814-2187-4005-a7b5-1eac29e04aa5'],
  ['Orivel', '59d0bd99-6fa9-4590-aa9f-6fca2cbc5b9e', 'a07c4143-69eb-4d32-99e8-8cc987d04fc4'],
  ['Cadrel', '9fe47fd6-9465-41cc-ac55-409bab1069a0', 'ca32a679-42f7-4d65-8d74-291850f8beff'],
  ['Pelmory', 'c3d808a8-faf0-475b-9b7f-95d6c8eda59f', 'b1aec335-131a-4868-a66c-a86ad64f7461'],
] as const;
const earned = 2;

const milestones = [1000, 2000, 5000, 10_000, 50_000, 100_000, 250_000, 500_000, 1_000_000];

/** What there is to reach in the programme: its badges, and milestones in coins. The same for every member. */
export const Acheivements = () => (
  <RootView hideCart backgroundColor={colors.black}>
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      <View style={styles.band} />
      <View style={styles.hero}>
        <View style={styles.diamond}>
          <Icon source={diamond} size={110} color={ownColors.levelDiamond} />
          <View style={styles.brand}>
            <Icon source={kestrix} size={40} color={colors.white} />
          </View>
        </View>
        <MyText type="B" fontSize={20} align="center" style={styles.capitals} role="heading">
          Kestrix
        </MyText>
        <MyText style={theme.main.description} align="center">
          Blast through challenges with explosive energy and unstoppable momentum at the Kestrix Level!
        </MyText>
      </View>
      <Panel title="BADGES">
        {badges.map(([title, picture, earnedPicture], i) => (
          <View key={title} style={styles.item}>
            <ProgressImage
              source={{ uri: `${Imagesdomain}badge/${i < earned ? earnedPicture : picture}.png` }}
              style={styles.picture}
            />
            <MyText type={i < earned ? 'B' : 'M'} color={i < earned ? colors.white : colors.silver}>
              {title}
            </MyText>
          </View>
        ))}
      </Panel>
      <Panel title="COINS">
        {milestones.map((amount, i) => (
          <View key={amount} style={styles.item}>
            <GlowView2 animated={i === 0} content={<Image source={coin} style={styles.picture} />} />
            <MyText
              type={i < 2 ? 'B' : 'R'}
              fontSize={20}
              color={[colors.primary2, colors.white][i] ?? colors.silver}
              style={styles.capitals}
            >
              {numFormatter(amount)}
            </MyText>
            {i === 1 && (
              <>
                <View style={styles.track}>
                  <View style={styles.half} />
                </View>
                <MyText style={theme.main.miniDesc}>100 left</MyText>
              </>
            )}
          </View>
        ))}
      </Panel>
    </ScrollView>
  </RootView>
);

const Panel = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.panel}>
    <MyText style={theme.main.headingWhite} role="heading">
      {title}
    </MyText>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {children}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 30, overflow: 'hidden' },
  band: {
    position: 'absolute',
    top: -760,
    alignSelf: 'center',
    width: 900,
    height: 900,
    borderRadius: 450,
    backgroundColor: colors.boxColor,
  },
  hero: { alignItems: 'center', gap: 8, paddingTop: 75, paddingHorizontal: 30 },
  diamond: { width: 110, height: 110 },
  brand: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  capitals: { textTransform: 'uppercase' },
  panel: {
    marginTop: 25,
    marginHorizontal: 10,
    paddingVertical: 15,
    borderRadius: 10,
    paddingLeft: 15,
    backgroundColor: colors.boxColor,
  },
  row: { marginTop: 15, gap: 5, paddingRight: 15 },
  item: { minWidth: 80, alignItems: 'center', gap: 8 },
  picture: { width: 40, height: 40, borderRadius: 5 },
  track: { width: 60, height: 5, borderRadius: 3, backgroundColor: colors.gray14 },
  half: { width: '50%', height: 5, borderRadius: 3, backgroundColor: colors.white },
});
