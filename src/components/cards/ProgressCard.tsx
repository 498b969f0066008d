import { useEffect, useState } from 'react';
import { Animated, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import remaining from '@/assets/icons/clock.png';
import coin from '@/assets/icons/coin1.png';
import completed from '@/assets/icons/tick_circle.png';
import { MyText } from '@/components/text/MyText';
import { numFormatter, pluralizeWord } from '@/core/text';
import { colors, theme } from '@/core/theme';

const days = (count: number) => `${count} ${pluralizeWord('Day', count)}`;

type Props = {
  /** Days. */
  completed?: number;
  remaining?: number;
  total?: number;
  attracted?: number;
  /** All coins that the mission can bring. */
  achievable?: number;
  /** How long the ring takes to fill. */
  duration?: number;
};

/** How far a member has come in a mission: days done, days left, coins. */
export function ProgressCard(props: Props) {
  const { completed: done = 0, remaining: left = 0, attracted = 0, achievable = 0, duration = 2000 } = props;
  const total = props.total || done + left;
  return (
    <View style={styles.card}>
      <ProgressRing share={total ? Math.min(done / total, 1) : 0} duration={duration} />
      <View style={styles.figures}>
        <Figure icon={completed} value={days(done)} text="Completed" />
        <Figure icon={remaining} value={days(left)} text="Remaining" />
        <Figure
          icon={coin}
          value={`${numFormatter(attracted, 2)} coins attracted`}
          text={`${numFormatter(achievable - attracted, 2)} more coins achievable`}
        />
      </View>
    </View>
  );
}

type FigureProps = { icon: ImageSourcePropType; value: string; text: string };

const Figure = ({ icon, value, text }: FigureProps) => (
  <View style={styles.figure}>
    <Image
      source={icon}
      style={styles.icon}
      // The coin has its own colours
      tintColor={icon === coin ? undefined : colors.primary2}
    />
    <View style={styles.texts}>
      <MyText type="B">{value}</MyText>
      <MyText style={theme.main.miniDesc}>{text}</MyText>
    </View>
  </View>
);

const size = 90;
const stroke = 8;
const radius = (size - stroke) / 2;
const length = 2 * Math.PI * radius;

/** A ring that fills up once, and again when there is more. */
function ProgressRing({ share, duration }: { share: number; duration: number }) {
  const [fill] = useState(() => new Animated.Value(0));
  const [drawn, setDrawn] = useState(0);
  useEffect(() => {
    const listener = fill.addListener(({ value }) => setDrawn(value));
    const filling = Animated.timing(fill, { toValue: share, duration, useNativeDriver: false });
    filling.start();
    return () => {
      filling.stop();
      fill.removeListener(listener);
    };
  }, [fill, share, duration]);
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: stroke, fill: 'none' };
  const fromTop = `rotate(-90 ${size / 2} ${size / 2})`;
  return (
    <View style={styles.ring} role="img" aria-label={`${Math.round(share * 100)}%`}>
      <Svg width={size} height={size}>
        <Circle {...circle} stroke={colors.lightGolden2} />
        {drawn > 0 && (
          <Circle
            {...circle}
            stroke={colors.golden}
            transform={fromTop}
            strokeLinecap="round"
            strokeDasharray={[length, length]}
            strokeDashoffset={length * (1 - drawn)}
          />
        )}
      </Svg>
      <View style={styles.centre}>
        <MyText type="B" fontSize={18} color={colors.golden}>
          {Math.round(drawn * 100)}%
        </MyText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 18,
    padding: 15,
    borderRadius: 10,
    backgroundColor: colors.boxColor,
  },
  ring: { width: size, height: size },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  figures: { flex: 1, gap: 10 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 25, height: 25 },
  texts: { flex: 1 },
});
