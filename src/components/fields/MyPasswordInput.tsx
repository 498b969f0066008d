import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { EyeButton } from './EyeButton';
import { MyTextField2, type MyTextField2Props } from './MyTextField2';

/** A labelled password field with the button that shows it below. */
export function MyPasswordInput(props: MyTextField2Props) {
  const [isShown, setIsShown] = useState(false);
  return (
    <View>
      <MyTextField2 {...props} secureTextEntry={!isShown} />
      <EyeButton isShown={isShown} onPress={() => setIsShown(!isShown)} style={styles.eye} />
    </View>
  );
}

const styles = StyleSheet.create({ eye: { width: 50, height: 50 } });
