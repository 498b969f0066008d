import { useState } from 'react';
import { Platform, type StyleProp, StyleSheet, Text, TextInput, type TextStyle, View } from 'react-native';

import { beginningOf } from '@/core/text/links';
import { colors, theme } from '@/core/theme';

import { LinkedText } from './LinkedText';
import { MyText } from './MyText';

type Props = {
  children?: string;
  style?: StyleProp<TextStyle>;
  /** On iOS: leaves the toggle in line with the text. */
  noMargin?: boolean;
};

const longest = 150;

/** A comment, cut after 150 characters until the member wants to see more. Its links can be pressed. */
export function CollapsibleText({ children = '', style, noMargin = false }: Props) {
  const beginning = children.length > longest ? beginningOf(children, longest) : children;
  const isLong = beginning !== children;
  // A text that arrives later shows as a whole
  const [isCut, setIsCut] = useState(isLong);
  if (!children) return null;
  const shown = isLong && isCut ? `${beginning}...` : children;
  const toggle = isCut ? 'see more' : 'see less';
  const press = () => setIsCut(!isCut);

  if (Platform.OS === 'ios')
    return (
      <View>
        <TextInput
          style={[styles.field, style]}
          value={shown}
          multiline
          editable={false}
          scrollEnabled={false}
          keyboardAppearance="dark"
          dataDetectorTypes="all"
        />
        {isLong && (
          <MyText
            fontSize={16}
            color={colors.golden}
            style={[styles.toggle, !noMargin && styles.moved]}
            onPress={press}
          >
            {toggle}
          </MyText>
        )}
      </View>
    );
  return (
    <Text style={[theme.main.regular, style]} selectable dataDetectorType="all">
      <LinkedText>{shown}</LinkedText>
      {isLong && (
        <MyText fontSize={16} color={colors.golden} onPress={press}>
          {` ${toggle}`}
        </MyText>
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  field: { ...theme.main.regular, padding: 0 },
  toggle: { padding: 5, marginBottom: 5 },
  moved: { marginTop: -5, marginLeft: 5 },
});
