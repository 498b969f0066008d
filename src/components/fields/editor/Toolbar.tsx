import { ScrollView, StyleSheet, View } from 'react-native';

import keyboard from '@/assets/icons/keyboard.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import { isActive, type Tool, tools } from './tools';

type Props = {
  isReady: boolean;
  active: string[];
  onTool: (tool: Tool) => void;
  /** Draws the button that shows and hides the keyboard. */
  onKeyboard?: () => void;
};

/** The tools below an editor, in one row that scrolls sideways. */
export const Toolbar = ({ isReady, active, onTool, onKeyboard }: Props) => (
  <View style={styles.place} role="toolbar" aria-label="Formatting">
    {isReady && (
      <ScrollView horizontal keyboardShouldPersistTaps="always" showsHorizontalScrollIndicator={false}>
        {onKeyboard && (
          <Touchable style={styles.tool} aria-label="Keyboard" onPress={onKeyboard}>
            <Icon source={keyboard} size={20} color={colors.silver} />
          </Touchable>
        )}
        {tools.map(tool => {
          const isOn = isActive(tool, active);
          const color = isOn ? colors.primary2 : colors.silver;
          return (
            <Touchable
              key={tool.name}
              style={[styles.tool, isOn && styles.on]}
              aria-label={tool.name}
              aria-pressed={isOn}
              onPress={() => onTool(tool)}
            >
              {tool.icon ? (
                <Icon source={tool.icon} size={18} color={color} />
              ) : (
                <MyText type="B" color={color}>
                  {tool.value?.toUpperCase()}
                </MyText>
              )}
            </Touchable>
          );
        })}
      </ScrollView>
    )}
  </View>
);

const styles = StyleSheet.create({
  place: { height: 44, justifyContent: 'center' },
  tool: { width: 38, height: 38, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  on: { backgroundColor: colors.primary2Dull },
});
