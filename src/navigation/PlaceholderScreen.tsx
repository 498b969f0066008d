import { StyleSheet, Text, View } from 'react-native';

import { keyOf } from '@/core/navigation';
import { theme } from '@/core/theme';

/** Stands for a screen that is still to come: its name and parameters. */
export function PlaceholderScreen({ route }: { route: { name: string; params?: object } }) {
  return (
    <View style={styles.screen}>
      <Text style={theme.main.headingWhite}>{keyOf(route.name)}</Text>
      <Text style={theme.main.description}>{JSON.stringify(route.params ?? {})}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...theme.main.root, alignItems: 'center', justifyContent: 'center', padding: 20, gap: 10 },
});
