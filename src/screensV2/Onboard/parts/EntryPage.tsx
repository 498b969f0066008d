import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { OrivelLogo } from '@/components/images/OrivelLogo';
import { FormScroll } from '@/components/layout/FormScroll';
import { RootImageView } from '@/components/layout/RootImageView';
import { CustomLoader } from '@/components/states/CustomLoader';
import { colors } from '@/core/theme';

import { column } from './column';

type Props = {
  children?: ReactNode;
  /** Nothing can be pressed while something runs. */
  isBusy?: boolean;
  /** Also covers the page with the loader. */
  isLoading?: boolean;
};

/** The page of every form at the door: the logo over a column that scrolls. */
export const EntryPage = ({ children, ...page }: Props) => (
  <BarePage {...page}>
    <OrivelLogo />
    {children}
  </BarePage>
);

/** The same page without its logo; `isSharp` shows the picture behind it. */
export const BarePage = ({
  children,
  isBusy = false,
  isLoading = false,
  isSharp = false,
}: Props & { isSharp?: boolean }) => (
  <RootImageView blurRadius={isSharp ? 0 : undefined}>
    {isSharp && <LinearGradient colors={shade} locations={[0, 0.45, 0.75]} style={StyleSheet.absoluteFill} />}
    <View
      style={[styles.fill, isLoading && styles.covered]}
      pointerEvents={isBusy || isLoading ? 'none' : 'auto'}
    >
      <FormScroll contentStyle={styles.column}>{children}</FormScroll>
    </View>
    {isLoading && <CustomLoader />}
  </RootImageView>
);

const shade = [`${colors.black}55`, `${colors.black}33`, `${colors.black}DD`] as const;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  covered: { opacity: 0.3 },
  column: { ...column, paddingBottom: 30 },
});
