import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import coin from '@/assets/icons/coin1.png';
import gratitude from '@/assets/icons/gratitude.png';
import heart from '@/assets/icons/heart_red.png';
import info from '@/assets/icons/info.png';
import glass from '@/assets/icons/wallet_glass.png';
import { Icon } from '@/components/images/Icon';
import { MyText } from '@/components/text/MyText';
import { colors, ownColors, theme } from '@/core/theme';

import { Panel, ShareBar } from './Panel';

/** How a wallet of coins, hearts and gratitudes could look. */
export const WealthWallet2 = () => (
  <Panel title="Wealth Wallet" end={<Icon source={info} size={15} color={colors.silver} />}>
    <View style={styles.row}>
      <View style={styles.half}>
        <Image source={glass} style={styles.glass} resizeMode="contain" />
        <View style={styles.scale}>
          {['1k', '500', '0'].map(label => (
            <MyText key={label} align="right" style={styles.mark} color={ownColors.walletLikes}>
              {label}
            </MyText>
          ))}
          {['300k', '150k', '0'].map(label => (
            <MyText key={label} align="right" style={styles.mark} color={colors.primary2}>
              {label}
            </MyText>
          ))}
        </View>
      </View>
      <View style={[styles.half, styles.counts]}>
        <View style={styles.row}>
          <Count icon={coin} value="2.1K" caption="COINS" />
          <Count icon={heart} value="175" caption="LIKES" />
        </View>
        <Count icon={gratitude} value="34" caption="GRATITUDES" />
        <ShareBar share={0.8} color={ownColors.walletLikes} label="Likes" />
        <MyText style={styles.text}>Get 25 more likes to attract 100 coins</MyText>
        <ShareBar share={0.6} color={colors.secondary} label="Gratitudes" />
        <MyText style={styles.text}>Get 16 more gratitudes to attract 80 coins</MyText>
      </View>
    </View>
  </Panel>
);

const Count = ({ icon, value, caption }: { icon: ImageSourcePropType; value: string; caption: string }) => (
  <View style={styles.count}>
    <View style={styles.value}>
      <Image source={icon} style={styles.icon} resizeMode="contain" />
      <MyText type="B" fontSize={12}>
        {value}
      </MyText>
    </View>
    <MyText fontSize={8} color={colors.grayText} style={styles.caption}>
      {caption}
    </MyText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  glass: { width: 140, height: 220 },
  scale: { position: 'absolute', top: 30, right: 10, height: 160, justifyContent: 'space-between' },
  mark: { fontSize: 12 },
  counts: { gap: 10 },
  count: { flex: 1, alignItems: 'center', gap: 3 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  icon: { width: 15, height: 15 },
  caption: { letterSpacing: 2 },
  text: { ...theme.main.regular, fontFamily: theme.fonts.bold },
});
