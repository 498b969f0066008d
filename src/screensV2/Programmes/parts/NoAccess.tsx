import { Image, StyleSheet, View } from 'react-native';

import picture from '@/assets/icons/no_access.png';
import { MyText } from '@/components/text/MyText';

/** Stands in place of what belongs to members of the programme. */
export const NoAccess = ({ to, end = '' }: { to: string; end?: string }) => (
  <View style={styles.column}>
    <Image source={picture} style={styles.picture} resizeMode="contain" />
    <MyText align="center">{`You have no access to see the ${to}${end}`}</MyText>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginTop: 80, paddingHorizontal: 30, gap: 20 },
  picture: { width: 100, height: 100 },
});
