import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';
import { WebPage, type WebPageHandle } from '@/core/platform/webPage';
import { colors, theme } from '@/core/theme';

import { type Drawn, signaturePage } from './signaturePage';

type Props = {
  /** A data URL without blank margins; "" when there is nothing on the pad. */
  onDrawn: (picture: string) => void;
  /** A stroke begins or ends: nothing may scroll meanwhile. */
  onStroke: (isDrawing: boolean) => void;
};

/** A field to sign in by hand. */
export function SignaturePad({ onDrawn, onStroke }: Props) {
  const page = useRef<WebPageHandle>(null);
  const hear = (message: string) => {
    const { isDrawing, picture } = JSON.parse(message) as Drawn;
    onStroke(isDrawing);
    if (picture !== undefined) onDrawn(picture);
  };
  return (
    <View>
      <View style={styles.pad}>
        <WebPage
          ref={page}
          html={signaturePage}
          title="Signature"
          isPrivate
          canScroll={false}
          keepsTouches
          style={styles.page}
          onMessage={hear}
        />
      </View>
      <Touchable
        style={styles.clear}
        hitSlop={theme.main.hitSlop}
        onPress={() => page.current?.post('clear')}
      >
        <MyText color={colors.golden}>Clear</MyText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  pad: { height: 150, borderRadius: 10, backgroundColor: colors.white, overflow: 'hidden' },
  page: { width: '100%', height: '100%' },
  clear: { alignSelf: 'flex-end', paddingVertical: 8, paddingHorizontal: 5 },
});
