const sizes = (large: string, small: string) => ({
  thumbnail_1: large,
  thumbnail_2: small,
  thumbnail_3: small,
});

export const cover = (name: string) => sizes(`covers/${name}.jpg`, `covers/${name}_thumb.jpg`);
export const photo = (name: string) => sizes(`photos/${name}.jpg`, `photos/${name}_thumb.jpg`);
