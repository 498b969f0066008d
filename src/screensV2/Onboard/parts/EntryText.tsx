import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

const centred = { textAlign: 'center' } as const;
const text = { ...theme.main.description, ...centred, margin: 0, marginTop: 5 };
const tags = {
  h1: { ...theme.main.topHeading, ...centred, margin: 0 },
  h2: { ...theme.main.topHeading, ...centred, margin: 0 },
  p: text,
  a: {
    color: colors.primary2,
    fontFamily: theme.fonts.bold,
    fontSize: 13,
    textDecorationColor: colors.primary2,
  },
};

/** A text of the programme over or under a form. */
export const ProgrammeText = ({ html }: { html?: string }) =>
  html ? (
    <View style={styles.programme}>
      <HeadingWebview html={html} style={tags} baseStyle={text} />
    </View>
  ) : null;

type HeadingProps = { title: string; text: string };

/** What a step asks for. */
export const StepHeading = ({ title, text: instruction }: HeadingProps) => (
  <View style={styles.heading}>
    <MyText type="B" fontSize={24} align="center" role="heading">
      {title}
    </MyText>
    <MyText color={colors.silver} align="center" style={styles.instruction}>
      {instruction}
    </MyText>
  </View>
);

type LinkProps = { text: string; link: string; onPress: () => unknown };

/** A line that ends in a link. */
export const LinkLine = ({ text: before, link, onPress }: LinkProps) => (
  <View style={styles.line}>
    <MyText fontSize={13} color={colors.silver}>
      {before}
    </MyText>
    <Touchable role="link" hitSlop={theme.main.hitSlop20} onPress={onPress}>
      <MyText type="B" fontSize={13} color={colors.primary2} underlined>
        {link}
      </MyText>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  programme: { marginTop: 25, alignItems: 'center' },
  heading: { marginTop: 40, marginBottom: 20 },
  instruction: { marginTop: 10, lineHeight: 20 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: 25 },
});
