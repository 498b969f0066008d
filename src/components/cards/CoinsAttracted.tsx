import { Image, StyleSheet, View } from 'react-native';

import coin from '@/assets/icons/coin.png';
import { ItemCountView } from '@/components/states/ItemCountView';
import { MyText } from '@/components/text/MyText';
import { numFormatter } from '@/core/text';
import { theme } from '@/core/theme';

/** How many coins a tool has brought in so far; at the right end. */
export function CoinsAttracted({ coins = 0, isPill = false }: { coins?: number; isPill?: boolean }) {
  const text = `Total Coins Attracted: ${numFormatter(coins, 1)}`;
  return (
    <View style={styles.row}>
      {isPill ? (
        <ItemCountView icon={coin} noTint text1={text} mb={0} />
      ) : (
        <>
          <Image source={coin} style={styles.coin} resizeMode="contain" />
          <MyText style={theme.main.description}>{text}</MyText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 6 },
  coin: { width: 16, height: 16 },
});
