import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Tells when a part of a scrolling page first comes into view: hand `page` to the page, `part` to the part. */
export function useReveal() {
  const [isSeen, setIsSeen] = useState(false);
  const place = useRef({ top: Number.POSITIVE_INFINITY, height: 0, offset: 0 });
  const learn = (known: Partial<typeof place.current>) => {
    Object.assign(place.current, known);
    const { top, height, offset } = place.current;
    if (height > 0 && offset + height > top) setIsSeen(true);
  };
  return {
    isSeen,
    page: {
      onLayout: (event: LayoutChangeEvent) => learn({ height: event.nativeEvent.layout.height }),
      onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) =>
        learn({ offset: event.nativeEvent.contentOffset.y }),
      scrollEventThrottle: 100,
    },
    part: { onLayout: (event: LayoutChangeEvent) => learn({ top: event.nativeEvent.layout.y }) },
  };
}
