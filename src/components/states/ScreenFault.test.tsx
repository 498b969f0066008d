import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { navigationRef } from '@/core/navigation';

import { ScreenFault } from './ScreenFault';

test('a screen that fails leaves the others alone and offers a way back', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const goBack = jest.spyOn(navigationRef, 'goBack').mockImplementation(() => {});
  for (const can of ['canGoBack', 'isReady'] as const) jest.spyOn(navigationRef, can).mockReturnValue(true);
  const Broken = () => {
    throw new Error('no such record');
  };
  await render(
    <>
      <Text>Beside it</Text>
      <ScreenFault screen="feedScreen">
        <Broken />
      </ScreenFault>
    </>,
  );
  expect(screen.getByText('Beside it')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Go back'));
  expect(goBack).toHaveBeenCalledTimes(1);
});
