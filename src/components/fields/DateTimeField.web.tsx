import { type CSSProperties, useState } from 'react';
import { View } from 'react-native';

import { colors } from '@/core/theme';

import { type DateTimeFieldProps, lookOf } from './dateTime';
import { FieldLabel } from './FieldLabel';
import { MyToucahleTextField } from './MyToucahleTextField';

/** The browser's own field lies unseen over one in the app's look, and opens its picker wherever it is pressed. */
export function DateTimeField(props: DateTimeFieldProps) {
  const { mode, label, value, onChange, earliest, latest } = props;
  const [isFocused, setIsFocused] = useState(false);
  const look = lookOf(props);
  return (
    <View>
      <View aria-hidden pointerEvents="none">
        <MyToucahleTextField
          {...look}
          labelNode={<FieldLabel label={label} isFocused={isFocused} />}
          rootStyle={[look.rootStyle, isFocused && { borderColor: colors.golden }]}
        />
      </View>
      <input
        type={mode}
        aria-label={label}
        value={value}
        min={mode === 'date' ? earliest : undefined}
        max={mode === 'date' ? latest : undefined}
        style={unseen}
        onClick={event => event.currentTarget.showPicker?.()}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        // Empty while a date is being typed
        onChange={event => event.target.value && onChange(event.target.value)}
      />
    </View>
  );
}

const unseen: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  border: 0,
  padding: 0,
  opacity: 0,
  cursor: 'pointer',
};
