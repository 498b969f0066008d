import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Buttons beside one another, equally wide; one alone takes the whole width. */
export const Halves = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    {Children.map(children, child => child && <View style={styles.half}>{child}</View>)}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});
