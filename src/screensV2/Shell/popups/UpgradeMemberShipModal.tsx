import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { CloseCross } from '@/components/sheets/CloseCross';
import { Sheet } from '@/components/sheets/Sheet';
import { firebaseEvents, firebaseEventsObj } from '@/core/analytics';
import { useWebsitePage } from '@/core/navigation/webPage';
import { dispatch, setUpgradeModalShown, useApp } from '@/core/store';
import { colors } from '@/core/theme';

import { widest } from './PopupBox';
import { useStartPopup } from './useStartPopup';

/** Offers the next membership, at the starts that the programme has chosen. */
export function UpgradeMemberShipModal() {
  const settings = useApp(state => state.upgradeMembershipSetting);
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isArmed = useApp(state => state.canUpdgradeModalShow);
  const { isOpening, openPage, giveUp } = useWebsitePage();
  const { isVisible, close } = useStartPopup(isArmed && !!settings?.show_membership_button, {
    onOpened: () => {
      dispatch(setUpgradeModalShown(false));
      void firebaseEvents({ event: firebaseEventsObj.onUpgradeModalShown });
    },
    onClosed: giveUp,
  });

  const { upgrade_for, upgrade_button_text: title, upgrade_button_url: address } = settings ?? {};
  const openSalePage = async () => {
    void firebaseEvents({ event: firebaseEventsObj.onUpgradeModalButtonClick });
    if (await openPage(address ?? '')) close();
  };
  return (
    <Sheet isVisible={isVisible} onRequestClose={close} ignoresBackdrop label="Membership">
      <View style={[styles.place, { height: height * 0.9 }]}>
        <View style={styles.cross}>
          <CloseCross onPress={close} />
        </View>
        <View style={[styles.sheet, { paddingBottom: bottom + 10 }]}>
          <ScrollView contentContainerStyle={styles.content}>
            <HeadingWebview html={settings?.description} width={Math.min(width, widest) - 30} />
          </ScrollView>
          {upgrade_for === 'sale_page' && !!title && !!address && (
            <NewGradientButton title={title} loading={isOpening} onPress={openSalePage} />
          )}
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', maxWidth: widest, alignSelf: 'center' },
  cross: { paddingRight: 15 },
  sheet: {
    flex: 1,
    padding: 10,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.boxColor,
  },
  content: { paddingHorizontal: 5, paddingVertical: 10 },
});
