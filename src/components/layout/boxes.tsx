import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { colors } from '@/core/theme';

type Box = ViewProps & { style?: StyleProp<ViewStyle> };

/** A dark box with round corners. */
export const BoxView = ({ style, ...rest }: Box) => <View style={[styles.box, style]} {...rest} />;

type RowProps = Box &
  Pick<
    ViewStyle,
    | 'alignItems'
    | 'justifyContent'
    | 'padding'
    | 'paddingHorizontal'
    | 'alignSelf'
    | 'flexWrap'
    | 'marginBottom'
  >;

/** Lays its children out from left to right. */
export const Row = ({
  style,
  alignItems,
  justifyContent,
  padding,
  paddingHorizontal,
  alignSelf,
  flexWrap,
  marginBottom,
  ...rest
}: RowProps) => {
  const given = {
    alignItems,
    justifyContent,
    padding,
    paddingHorizontal,
    alignSelf,
    flexWrap,
    marginBottom,
  };
  return <View style={[styles.row, style, onlyGiven(given)]} {...rest} />;
};

type FlexProps = Box &
  Pick<ViewStyle, 'flex' | 'alignItems' | 'justifyContent'> & {
    /** Top margin, padding at the sides, left margin. */
    mt?: number;
    ph?: number;
    ml?: number;
  };

/** Lays its children out from top to bottom. */
export const Flex = ({ flex, style, alignItems, justifyContent, mt, ph, ml, ...rest }: FlexProps) => {
  const given = { alignItems, justifyContent, marginTop: mt, paddingHorizontal: ph, marginLeft: ml };
  return <View style={[{ flex }, style, onlyGiven(given)]} {...rest} />;
};

type DividerProps = { height?: number; bgColor?: string; mt?: number; mb?: number };

/** A rule across its parent, with margins above and below. */
export const Divider = ({ height = 1, bgColor = colors.gray14, mt, mb }: DividerProps) => (
  <View style={{ height, backgroundColor: bgColor, marginTop: mt, marginBottom: mb }} />
);

/** In a list of styles an undefined entry would undo an earlier one. */
const onlyGiven = (style: ViewStyle): ViewStyle =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined));

const styles = StyleSheet.create({
  box: { backgroundColor: colors.boxColor, padding: 10, borderRadius: 10, marginTop: 5 },
  row: { flexDirection: 'row' },
});
