import { StyleSheet, View } from 'react-native';

import type { SalePage } from '../records';
import { WidePicture } from './WidePicture';

type Props = { page: SalePage; onOpen: (address: string) => unknown };

/** What is on sale, above the comments of a chat. */
export const ChatBanner = ({ page: { link, link_image }, onOpen }: Props) => (
  <View style={styles.banner}>
    <WidePicture image={link_image} label="Find out more" onPress={link ? () => onOpen(link) : undefined} />
  </View>
);

const styles = StyleSheet.create({ banner: { alignItems: 'center', paddingBottom: 10 } });
