const sizes = (large: string, small: string) => ({
  thumbnail_1: large,
  thumbnail_2: small,
  thumbnail_3: small,
});

export const cover = (name: string) => sizes(`covers/${name}.jpg`, `covers/${name}_thumb.jpg`);
export const photo = (name: string) => sizes(`photos/${name}.jpg`, `photos/${name}_thumb.jpg`);

/** What a cover shows, without its title: for cards, which cut its sides off. */
const scenes = {
  'calm-mind': 'stones',
  'money-mindset': 'journal',
  'deep-focus': 'forest',
  'energy-upgrade': 'track',
  'fearless-voice': 'clouds',
  'gratitude-reset': 'candle',
  'morning-power': 'sunrise',
  'vision-90': 'summit',
};
export const scene = (name: keyof typeof scenes) => photo(scenes[name]);
