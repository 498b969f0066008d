import { shrink } from './shrink';

jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  ImageManipulator: {
    manipulate: () => ({
      resize: (size: object) => ({
        renderAsync: async () => ({ saveAsync: async () => ({ uri: 'file:///drawn', ...size }) }),
      }),
    }),
  },
}));

test.each([
  ['a photo in a form that only phones show', 'image/heic', 4000, Infinity, 'IMG_1.jpg', 4000],
  ['a large photo', 'image/jpeg', 4000, 1000, 'IMG_1.jpg', 1000],
  ['a large drawing', 'image/png', 4000, 1000, 'IMG_1.png', 1000],
  ['a photo that is sent as it is', 'image/jpeg', 4000, Infinity, 'IMG_1.HEIC', 4000],
])('%s', async (_what, mimeType, width, longest, name, shown) => {
  const picture = { uri: 'file:///own', fileName: 'IMG_1.HEIC', mimeType, width, height: width / 2 };
  expect(await shrink(picture, longest)).toMatchObject({ name, width: shown, height: shown / 2 });
});
