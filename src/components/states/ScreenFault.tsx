import { Component, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { goBack, navigationRef, resetTo } from '@/core/navigation';
import { colors, theme } from '@/core/theme';

type Props = { screen: string; children: ReactNode };

/** Stands in place of a screen that has failed, with a way out of it; the rest of the app goes on. */
export class ScreenFault extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error) {
    console.error(`${this.props.screen} has failed`, error.name);
  }

  leave = () => {
    this.setState({ hasFailed: false });
    if (navigationRef.canGoBack()) goBack();
    else resetTo('splash');
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.screen} role="alert">
        <Text style={theme.main.headingWhite}>Something went wrong here</Text>
        <Text style={styles.text}>The rest of the app still works. Nothing that was saved is lost.</Text>
        <Pressable role="button" style={styles.button} onPress={this.leave}>
          <Text style={styles.label}>Go back</Text>
        </Pressable>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 30,
    backgroundColor: colors.black,
  },
  text: { ...theme.main.description, textAlign: 'center', marginTop: theme.gaps.itemGap },
  button: {
    marginTop: 25,
    paddingHorizontal: 30,
    paddingVertical: 12,
    borderRadius: 25,
    backgroundColor: colors.golden,
  },
  label: { ...theme.main.title, color: colors.black },
});
