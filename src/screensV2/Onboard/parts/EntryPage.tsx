import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { OrivelLogo } from '@/components/images/OrivelLogo';
import { FormScroll } from '@/components/layout/FormScroll';
import { RootImageView } from '@/components/layout/RootImageView';
import { CustomLoader } from '@/components/states/CustomLoader';

type Props = {
  children?: ReactNode;
  /** Nothing can be pressed while something runs. */
  isBusy?: boolean;
  /** Also covers the page with the loader. */
  isLoading?: boolean;
};

/** The page of every form at the door: the logo over a column that scrolls. */
export const EntryPage = ({ children, isBusy = false, isLoading = false }: Props) => (
  <RootImageView>
    <View style={[styles.fill, isLoading && styles.covered]} pointerEvents={isBusy ? 'none' : 'auto'}>
      <FormScroll contentStyle={styles.column}>
        <OrivelLogo />
        {children}
      </FormScroll>
    </View>
    {isLoading && <CustomLoader />}
  </RootImageView>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  covered: { opacity: 0.3 },
  column: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 20, paddingBottom: 30 },
});
