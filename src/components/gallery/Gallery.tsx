import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { MyText } from '@/components/text/MyText';
import { theme } from '@/core/theme';

import { type GalleryPages, Samples } from './samples';

type Params = { GALLERY_PAGE: { name: string } };
const Stack = createNativeStackNavigator<Params>();

/** Every widget in its states, for development and the browser tests: its screens stand in a stack, as in a tab. */
export const Gallery = ({ page }: { page: string }) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="GALLERY_PAGE" component={GalleryScreen} initialParams={{ name: page }} />
  </Stack.Navigator>
);

type Props = {
  route: { params: { name: string } };
  navigation: { push: (screen: 'GALLERY_PAGE', params: { name: string }) => void };
};

function GalleryScreen({ route, navigation }: Props) {
  const { name } = route.params;
  const [pages, setPages] = useState<GalleryPages>();
  useEffect(() => {
    void loadPages().then(setPages);
  }, []);
  if (!pages) return null;
  const Page: ComponentType | undefined = pages[name];
  return (
    <RootView>
      <Header text={name || 'Gallery'} hideBackBtn={!name} />
      <View style={styles.page}>
        {Page ? (
          <Page />
        ) : (
          <Samples>
            {Object.keys(pages).map(other => (
              <Touchable
                key={other}
                style={styles.entry}
                onPress={() => navigation.push('GALLERY_PAGE', { name: other })}
              >
                <MyText style={theme.main.heading}>{other}</MyText>
              </Touchable>
            ))}
          </Samples>
        )}
      </View>
    </RootView>
  );
}

/** Each kind of widget keeps its pages in a file beside it, and so does a feature that others embed. */
async function loadPages() {
  const files = require.context('../..', true, /\.gallery\.tsx$/, 'lazy');
  const loaded = await Promise.all(files.keys().map(key => files<Promise<{ pages: GalleryPages }>>(key)));
  return Object.assign({}, ...loaded.map(file => file.pages)) as GalleryPages;
}

const styles = StyleSheet.create({ page: { flex: 1 }, entry: { paddingVertical: 12 } });
