import type { RoadMapLevel } from './records';

const trackWidth = 150;

type Place = {
  /** The member has the coins that it takes. */
  isReached: boolean;
  /** How much of the track to it is golden: all of it, or so many points. */
  golden: 'all' | number;
  /** Where on the way to it the member is. */
  marker?: number;
};

/** Places a member among the stations. Without a coin count nothing is reached. */
export function placesOn(stations: Pick<RoadMapLevel, 'coins'>[], coins = Number.NaN): Place[] {
  return stations.map((station, i) => {
    const before = Number(stations[i - 1]?.coins ?? 0);
    const threshold = Number(station.coins);
    const isLast = i === stations.length - 1;
    const isReached = coins >= threshold;
    if (isReached) return { isReached, golden: 'all', marker: isLast ? 120 : undefined };
    if (!(coins >= before)) return { isReached, golden: 0 };
    const golden = ((coins - before) / (threshold - before)) * trackWidth;
    return { isReached, golden, marker: i === 0 || isLast ? golden : golden - 30 };
  });
}

/** The station from which on the road shows: the last one that is reached. */
export function findIndexOfRoadMap(stations: Pick<RoadMapLevel, 'coins'>[], coins = Number.NaN) {
  const next = stations.findIndex(station => Number(station.coins) > coins);
  return Math.max(0, next < 0 ? stations.length - 1 : next - 1);
}
