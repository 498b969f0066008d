import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { MyText } from '@/components/text/MyText';
import { keyOf } from '@/core/navigation';
import { colors } from '@/core/theme';

/** Stands for a screen that is still to come: its name and parameters. */
export function PlaceholderScreen({ route }: { route: { name: string; params?: object } }) {
  const key = keyOf(route.name);
  return (
    <RootView>
      <Header text="Coming soon" showLogoutBtn={key === 'appSettings'} />
      <View style={styles.content}>
        <MyText type="B">{key}</MyText>
        <MyText color={colors.silver}>{JSON.stringify(route.params ?? {})}</MyText>
      </View>
    </RootView>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, gap: 10 },
});
