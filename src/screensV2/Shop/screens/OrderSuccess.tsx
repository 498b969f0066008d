import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { Divider } from '@/components/layout/boxes';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { useBackHandler } from '@/components/layout/useBackHandler';
import { openScreen } from '@/core/navigation';
import { dispatch, getState, setSideBarScreen } from '@/core/store';
import { colors } from '@/core/theme';

import { placeAfterOrder } from '../landing';
import { useShopSettings } from '../records';

const shop = 'Kestrix.ShopCategories';

/** Thanks the member for an order, and leads on. */
export function OrderSuccess() {
  const texts = useShopSettings();
  const { width } = useWindowDimensions();
  // What lies beneath has been paid for
  useBackHandler(() => true);
  useEffect(() => {
    if (getState().sideBarScreen !== shop) dispatch(setSideBarScreen(shop));
  }, []);
  const goToOrders = () => {
    const { screen, sideBar } = placeAfterOrder();
    dispatch(setSideBarScreen(sideBar));
    openScreen(screen);
  };
  const button = (title: string | undefined, onPress: () => void) =>
    title && <NewGradientButton title={title} height={40} borderRadius={20} onPress={onPress} />;
  return (
    <RootView hideCart>
      <Header text="Thank You" hideBackBtn hideProfile />
      {!!texts.shop_thaks_page_content && (
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.box}>
            <HeadingWebview html={texts.shop_thaks_page_content} width={width - 52} />
            <Divider height={StyleSheet.hairlineWidth} bgColor={colors.primary2} mt={15} mb={10} />
            <View style={styles.buttons}>
              {button(texts.thanks_page_button_text, () => openScreen('shopCategoryList'))}
              {button(texts.view_history_button_text, goToOrders)}
            </View>
          </View>
        </ScrollView>
      )}
    </RootView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 10, paddingTop: 20 },
  box: {
    padding: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor3,
    backgroundColor: colors.boxColor,
  },
  buttons: { alignSelf: 'center', minWidth: 200, maxWidth: '100%' },
});
