/** A phone's keyboard covers the screen: the scroll view keeps the focused field above it. */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
} from 'react-native-keyboard-controller';
