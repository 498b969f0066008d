import { findIndexOfRoadMap, placesOn } from './places';

const stations = [0, '1', 300, 2000, 3000, 5000, 6000, '6000', 10000].map(coins => ({ coins }));

test.each([
  // coins, reached stations, golden part of the next track, [station, place] of the marker, first station shown
  [0, 1, 0, [1, -30], 0],
  [2500, 4, 75, [4, 45], 3],
  [3000, 5, 0, [5, -30], 4],
  [6000, 8, 0, [8, 0], 7],
  [10000, 9, undefined, [8, 120], 8],
  [undefined, 0, 0, undefined, 8],
])('a member with %s coins', (coins, reached, golden, marker, first) => {
  const places = placesOn(stations, coins);
  expect(places.filter(({ isReached }) => isReached)).toHaveLength(reached);
  expect(places[reached]?.golden).toBe(golden);
  const markers = places.flatMap((place, i) => (place.marker === undefined ? [] : [[i, place.marker]]));
  expect(markers).toEqual(marker ? [marker] : []);
  expect(findIndexOfRoadMap(stations, coins)).toBe(first);
});

test('a first station that is still ahead', () => {
  expect(placesOn([{ coins: 100 }, { coins: 200 }], 50)[0]).toMatchObject({ golden: 75, marker: 75 });
  expect(findIndexOfRoadMap([{ coins: 100 }, { coins: 200 }], 50)).toBe(0);
});
