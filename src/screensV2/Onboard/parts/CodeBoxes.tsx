import { useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

const places = [0, 1, 2, 3, 4, 5];
type Props = { code: string; onChange: (code: string) => void };

/** Six boxes for a code that has been sent. A pasted or filled-in code may have blanks. */
export function CodeBoxes({ code, onChange }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  const next = Math.min(code.length, places.length - 1);
  return (
    <View style={styles.row}>
      {places.map(place => (
        <View key={place} style={[styles.box, isFocused && place === next && styles.next]} aria-hidden>
          <MyText type="B" fontSize={22}>
            {code[place]}
          </MyText>
        </View>
      ))}
      <TextInput
        maxFontSizeMultiplier={1.2}
        aria-label="Code"
        value={code}
        onChangeText={text => onChange(text.replace(/\D/g, '').slice(0, places.length))}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        autoFocus
        inputMode="numeric"
        keyboardAppearance="dark"
        autoComplete="one-time-code"
        caretHidden
        style={[styles.input, Platform.OS === 'web' && styles.narrow]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  box: {
    flex: 1,
    maxWidth: 52,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: `${colors.white}44`,
    backgroundColor: `${colors.white}22`,
  },
  next: { borderColor: colors.primary2 },
  // Takes the typing for all boxes. Its own text is tiny, so that a tap anywhere puts the caret at the end
  input: {
    ...StyleSheet.absoluteFill,
    color: colors.tranparent,
    fontSize: 1,
  },
  // A browser's fields have larger letters: these lie on top of one another
  narrow: { fontFamily: 'monospace', letterSpacing: -9.6 },
});
