import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { Image, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import pointer from '@/assets/icons/coin_pointer.png';
import { ProgressImage } from '@/components/images/ProgressImage';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { colors } from '@/core/theme';
import { findIndexOfRoadMap, placesOn } from './places';
import type { EarlierData } from './records';

const cellWidth = 180;
const dots = '•'.repeat(60);

/** The way through the programme's levels, with the place that the member's coins have reached. */
export function RoadMap({ data, coins }: { data: EarlierData; coins?: number }) {
  const { bonus_road_map_list: stations, road_map_start_icon, road_map_start_title } = data;
  const road = useRef<ScrollViewInstance>(null);
  const first = stations ? findIndexOfRoadMap(stations, coins) : 0;
  useEffect(() => {
    if (first === 0) return;
    const timer = setTimeout(
      () => road.current?.scrollTo({ x: 30 + first * cellWidth, animated: true }),
      500,
    );
    return () => clearTimeout(timer);
  }, [first]);
  if (!stations) return null;
  const places = placesOn(stations, coins);
  return (
    <ScrollView
      ref={road}
      horizontal
      showsHorizontalScrollIndicator={false}
      tabIndex={0}
      aria-label="Your way through the levels"
      style={styles.road}
      contentContainerStyle={styles.stations}
    >
      {stations.map((station, i) => {
        const { isReached, golden, marker } = places[i]!;
        const picture = (isReached ? station.images : station.without_border_icon)?.thumbnail_1;
        return (
          <View key={station._id} style={styles.cell}>
            <LinearGradient
              colors={[colors.backgorundNew2, colors.backgorundNew3]}
              locations={[0.3, 0.5]}
              style={styles.body}
            >
              <View style={styles.track} aria-hidden>
                {golden !== 0 && (
                  <MyText color={colors.golden} style={golden === 'all' ? styles.rest : { width: golden }}>
                    {dots}
                  </MyText>
                )}
                {golden !== 'all' && <MyText style={styles.rest}>{dots}</MyText>}
              </View>
              {i === 0 ? <Stop picture={road_map_start_icon} title={road_map_start_title} /> : <View />}
              <Stop picture={picture} title={station.icon_title} />
            </LinearGradient>
            {marker !== undefined && (
              <View style={[styles.marker, { left: marker }]}>
                <MyText fontSize={12}>YOU ARE HERE</MyText>
                <Image source={pointer} style={styles.pointer} tintColor={colors.golden} />
              </View>
            )}
          </View>
        );
      })}
    </ScrollView>
  );
}

const Stop = ({ picture, title = '' }: { picture?: string; title?: string }) => (
  <View style={styles.stop}>
    {picture ? (
      <ProgressImage source={{ uri: Imagesdomain + picture }} style={styles.picture} resizeMode="contain" />
    ) : (
      <View style={styles.picture} />
    )}
    <MyText type="B" fontSize={12} numberOfLines={1} style={styles.title}>
      {title}
    </MyText>
  </View>
);

const styles = StyleSheet.create({
  road: { height: 200, flexGrow: 0, marginHorizontal: -10 },
  stations: { paddingHorizontal: 30 },
  cell: { width: cellWidth, paddingTop: 75 },
  body: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 10 },
  // The dots that do not fit stand on further lines, unseen
  track: {
    position: 'absolute',
    top: 28,
    left: 0,
    right: 0,
    height: 18,
    flexDirection: 'row',
    overflow: 'hidden',
  },
  rest: { flex: 1 },
  stop: { alignItems: 'center', gap: 10 },
  title: { minHeight: 16 },
  picture: { width: 40, height: 60 },
  marker: { position: 'absolute', top: 10, width: 100, alignItems: 'center' },
  pointer: { width: 50, height: 50 },
});
