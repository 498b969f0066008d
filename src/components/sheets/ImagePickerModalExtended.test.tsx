import { act, fireEvent, render } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { LayerHost } from '@/components/layers/LayerHost';
import { answerAlert, currentAlert } from '@/core/feedback/alerts';
import { takePicture } from '@/core/platform/pickers';

import { ImagePickerModalExtended } from './ImagePickerModalExtended';

jest.mock('@/core/platform/pickers', () => ({ takePicture: jest.fn() }));
const camera = jest.mocked(takePicture);
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

test('a phone opens its camera when the sheet has gone, and not for a screen that has gone, too', async () => {
  jest.useFakeTimers();
  const onImagePicked = jest.fn();
  const app = (isThere: boolean) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <LayerHost>{isThere && <ImagePickerModalExtended isVisible onImagePicked={onImagePicked} />}</LayerHost>
    </SafeAreaProvider>
  );
  const view = await render(app(true));
  const choose = () => fireEvent.press(view.getByText('Camera'));
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  camera.mockResolvedValue([]); // the member changed their mind
  await choose();
  await wait(900);
  expect(camera).not.toHaveBeenCalled();
  await wait(200);
  expect(camera).toHaveBeenCalledTimes(1);
  expect([onImagePicked.mock.calls.length, currentAlert()]).toEqual([0, undefined]);

  camera.mockResolvedValue(undefined); // it can't open
  await choose();
  await wait(1100);
  expect(currentAlert()?.text).toBe('The camera could not be opened.');

  await act(async () => answerAlert(currentAlert()!));
  await choose();
  await view.rerender(app(false));
  await wait(1100);
  expect(camera).toHaveBeenCalledTimes(2);
});
