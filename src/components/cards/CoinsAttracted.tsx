import { Image, StyleSheet, View } from 'react-native';

import coin from '@/assets/icons/coin.png';
import { MyText } from '@/components/text/MyText';
import { numFormatter } from '@/core/text';
import { theme } from '@/core/theme';

/** How many coins a tool has brought in so far; at the right end. */
export const CoinsAttracted = ({ coins = 0 }: { coins?: number }) => (
  <View style={styles.row}>
    <Image source={coin} style={styles.coin} resizeMode="contain" />
    <MyText style={theme.main.description}>Total Coins Attracted: {numFormatter(coins, 1)}</MyText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 6 },
  coin: { width: 16, height: 16 },
});
