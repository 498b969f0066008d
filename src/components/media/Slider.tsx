import { useEffect, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Platform,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { nativeDriver } from '@/core/platform/animation';

export type SliderLook = {
  thumb: string;
  thumbSize: number;
  /** The line's colour up to the thumb, and after it. */
  run: string;
  rest: string;
  height: number;
  shadow?: string;
};

type Props = {
  /** What screen readers call it. */
  label: string;
  value: number;
  max: number;
  look: SliderLook;
  isDisabled?: boolean;
  /** Each place that the thumb passes while it is dragged. */
  onSlide?: (value: number) => void;
  onRelease?: (value: number) => void;
};

const keyStep = 5;

/** A position that the member sees move and can drag. A touch anywhere on its line takes the thumb along. */
export function Slider({ label, value, max, look, isDisabled = false, onSlide, onRelease }: Props) {
  const [width, setWidth] = useState(0);
  const [drag, setDrag] = useState<{ from: number; pageX: number; value: number }>();
  const [share] = useState(() => new Animated.Value(0));
  const path = Math.max(1, width - look.thumbSize);
  const shown = Math.min(drag?.value ?? value, max);
  const target = max > 0 ? shown / max : 0;
  const isDragged = drag !== undefined;

  useEffect(() => {
    if (isDragged) return share.setValue(target);
    const glide = Animated.timing(share, {
      toValue: target,
      duration: 250,
      easing: share => share,
      ...nativeDriver,
    });
    glide.start();
    return () => glide.stop();
  }, [share, target, isDragged]);

  const at = (x: number) => Math.max(0, Math.min(1, (x - look.thumbSize / 2) / path)) * max;
  const grab = ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
    setDrag({ from: locationX, pageX, value: at(locationX) });
    onSlide?.(at(locationX));
    return true; // a list around it must not scroll meanwhile
  };
  const move = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    if (!drag) return;
    const place = at(drag.from + pageX - drag.pageX);
    setDrag({ ...drag, value: place });
    onSlide?.(place);
  };
  const release = () => {
    setDrag(undefined);
    if (drag) onRelease?.(drag.value);
  };
  const step = (by: number) => !isDisabled && onRelease?.(Math.max(0, Math.min(max, value + by)));

  const round = { height: look.height, borderRadius: look.height / 2 };
  const thumb: ViewStyle = {
    width: look.thumbSize,
    height: look.thumbSize,
    borderRadius: look.thumbSize / 2,
    backgroundColor: look.thumb,
    boxShadow: look.shadow && `0 0 4px ${look.shadow}`,
  };
  return (
    <View
      style={[styles.touch, browserTouch]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => !isDisabled && max > 0}
      onMoveShouldSetResponder={() => isDragged}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={move}
      onResponderRelease={release}
      onResponderTerminate={release}
      role="slider"
      aria-label={label}
      aria-disabled={isDisabled}
      aria-valuemin={0}
      aria-valuemax={Math.floor(max)}
      aria-valuenow={Math.floor(shown)}
      tabIndex={isDisabled ? -1 : 0}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        step(nativeEvent.actionName === 'increment' ? keyStep : -keyStep)
      }
      {...browserEvents(step)}
    >
      <View
        pointerEvents="none"
        style={[styles.line, round, { backgroundColor: look.rest, marginHorizontal: look.thumbSize / 2 }]}
      >
        <Animated.View
          style={[
            round,
            { backgroundColor: look.run },
            {
              transform: [{ translateX: share.interpolate({ inputRange: [0, 1], outputRange: [-path, 0] }) }],
            },
          ]}
        />
      </View>
      <Animated.View
        pointerEvents="none"
        style={[
          styles.thumb,
          thumb,
          { transform: [{ translateX: share.interpolate({ inputRange: [0, 1], outputRange: [0, path] }) }] },
        ]}
      />
    </View>
  );
}

/** With the same finger a browser would scroll the page. */
const browserTouch =
  Platform.OS === 'web' && ({ touchAction: 'none', userSelect: 'none', cursor: 'pointer' } as ViewStyle);

/** What only a browser sends: arrow keys, and a mouse that would drag selected text in place of the thumb. */
const browserEvents = (step: (by: number) => void): object => ({
  onMouseDown: (event: Event) => event.preventDefault(),
  onKeyDown: ({ key }: { key: string }) => {
    if (key === 'ArrowRight' || key === 'ArrowUp') step(keyStep);
    if (key === 'ArrowLeft' || key === 'ArrowDown') step(-keyStep);
  },
});

const styles = StyleSheet.create({
  touch: { height: 40, justifyContent: 'center' },
  line: { overflow: 'hidden' },
  thumb: { position: 'absolute', left: 0 },
});
