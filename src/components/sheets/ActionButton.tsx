import { Pressable, StyleSheet, Text } from 'react-native';

import { colors, theme } from '@/core/theme';

/** The one button of a message. */
export const ActionButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable role="button" style={styles.button} onPress={onPress}>
    <Text style={styles.label}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    height: 45,
    margin: 10,
    borderRadius: 25,
    backgroundColor: colors.golden,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { ...theme.main.title, color: colors.black },
});
