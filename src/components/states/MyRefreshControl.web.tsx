import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, type RefreshControlProps, StyleSheet, View } from 'react-native';

import arrow from '@/assets/icons/refresh.png';
import { Touchable } from '@/components/buttons/Touchable';
import { colors } from '@/core/theme';

import { Spinner } from './Spinner';

type Props = Partial<RefreshControlProps> & { children?: ReactNode };

const enough = 70; // points that a list is pulled down to load it anew
const furthest = 95;

/**
 * Browsers have no such control: this one lies round the list and watches its upper end. Fingers pull it, a wheel
 * turns on beyond the end, and a button appears to those who come by keyboard.
 */
export function MyRefreshControl(props: Props) {
  const { refreshing = false, onRefresh, enabled = true, progressViewOffset = 0, style, children } = props;
  const color = props.tintColor ?? props.colors?.[0] ?? colors.golden;
  const frame = useRef<ComponentRef<typeof View>>(null);
  const [pull, setPull] = useState(0);
  const [isFocused, setIsFocused] = useState(false);
  const refresh = useEffectEvent(() => onRefresh?.());
  useEffect(() => {
    const list = (frame.current as unknown as HTMLElement).firstElementChild as HTMLElement;
    return enabled ? watch(list, setPull, () => refresh()) : undefined;
  }, [enabled]);

  const shown = refreshing ? enough : pull;
  return (
    <View ref={frame} style={style}>
      {children}
      <View
        style={[
          styles.disc,
          { transform: [{ translateY: shown - 45 + (shown > 0 ? progressViewOffset : 0) }] },
        ]}
        pointerEvents="none"
        aria-hidden={!refreshing}
      >
        {refreshing ? (
          <Spinner size="small" color={color} aria-label="Loading anew" />
        ) : (
          <Image
            source={arrow}
            style={[
              styles.arrow,
              { transform: [{ rotate: `${pull * 4}deg` }], opacity: Math.min(1, pull / enough) },
            ]}
            tintColor={color}
          />
        )}
      </View>
      {enabled && onRefresh && (
        <Touchable
          style={[styles.disc, styles.button, !isFocused && styles.unseen]}
          aria-label="Refresh"
          onPress={onRefresh}
          disabled={refreshing}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        >
          <Image source={arrow} style={styles.arrow} tintColor={color} />
        </Touchable>
      )}
    </View>
  );
}

/** Reports how far a list is pulled down, and when it is let go far enough down. */
function watch(list: HTMLElement, onPull: (points: number) => void, onRefresh: () => void) {
  let pull = 0;
  let from: number | undefined; // where the finger began to pull
  let top = list.scrollTop; // a wheel moves the list before it reports its turn
  let lastMove = 0;
  let lastTurn = 0;
  let isSpent = false;
  const show = (points: number) => {
    if (points !== pull) onPull(points);
    pull = points;
  };
  const letGo = () => {
    from = undefined;
    const isFar = pull >= enough;
    show(0);
    if (isFar) onRefresh();
  };
  const start = (event: TouchEvent) => {
    from = list.scrollTop <= 0 ? event.touches[0]?.clientY : undefined;
  };
  const move = (event: TouchEvent) => {
    const y = event.touches[0]?.clientY;
    if (from === undefined || y === undefined) return;
    if (list.scrollTop > 0) from = undefined;
    else if (y - from > 5) event.preventDefault(); // the browser would pull the page
    show(from === undefined ? 0 : Math.min(furthest, Math.max(0, (y - from) / 2)));
  };
  const scroll = () => {
    top = list.scrollTop;
    lastMove = Date.now();
  };
  const turn = (event: WheelEvent) => {
    const now = Date.now();
    if (now - lastTurn > 250) isSpent = false;
    lastTurn = now;
    // A list that has only just arrived at its end is still running out
    if (isSpent || top > 0 || now - lastMove < 400 || event.deltaY >= 0) return;
    show(Math.min(furthest, pull - event.deltaY / 5));
    isSpent = pull >= enough;
    if (isSpent) letGo();
    else setTimeout(() => Date.now() - lastTurn >= 250 && from === undefined && show(0), 250);
  };

  list.style.overscrollBehaviorY = 'contain';
  const ending = new AbortController();
  const { signal } = ending;
  list.addEventListener('touchstart', start, { signal, passive: true });
  list.addEventListener('touchmove', move, { signal, passive: false });
  list.addEventListener('touchend', letGo, { signal });
  list.addEventListener('touchcancel', () => show(0), { signal });
  list.addEventListener('scroll', scroll, { signal, passive: true });
  list.addEventListener('wheel', turn, { signal, passive: true });
  return () => ending.abort();
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgorund,
    boxShadow: `0 1px 6px ${colors.black}`,
  },
  arrow: { width: 18, height: 18 },
  button: { right: 10, top: 10, alignSelf: 'auto' },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
