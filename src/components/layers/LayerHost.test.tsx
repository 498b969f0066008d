import { act, render } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { openLayer, showAlert } from '@/core/feedback';
import { answerAlert, currentAlert } from '@/core/feedback/alerts';

import { LayerHost } from './LayerHost';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 40, left: 0, right: 0, bottom: 20 },
};

test('the back button closes one thing at a time, from the top, and never what is under it', async () => {
  jest.useFakeTimers();
  const view = await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <LayerHost>
        <Text>A screen</Text>
      </LayerHost>
    </SafeAreaProvider>,
  );
  const ended: string[] = [];
  const open = (name: string) =>
    openLayer(() => <Text>{name}</Text>, {
      onDismissed: () => ended.push(`${name} dismissed`),
      onClosed: () => ended.push(`${name} closed`),
    });
  const back = () =>
    act(async () => {
      DeviceEventEmitter.emit('hardwareBackPress');
      await jest.advanceTimersByTimeAsync(500);
    });
  await act(async () => {
    open('first');
    open('second');
    showAlert('Alert', 'Saved');
  });
  await back();
  expect(currentAlert()?.text).toBe('Saved');
  expect(ended).toEqual([]);
  await act(async () => answerAlert(currentAlert()!));
  await back();
  expect(ended).toEqual(['second dismissed', 'second closed']);
  expect(view.queryByText('second')).toBeNull();
  expect(view.getByText('first')).toBeTruthy();
  await back();
  expect(view.queryByText('first')).toBeNull();
  expect(ended).toHaveLength(4);
});
