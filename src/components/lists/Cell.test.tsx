import { FlashList } from '@shopify/flash-list';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Cell } from './Cell';

test('a row that has just left the list may still report its size', async () => {
  jest.useFakeTimers();
  const list = (rows: string[]) => (
    <FlashList data={rows} renderItem={({ item }) => <Text>{item}</Text>} CellRendererComponent={Cell} />
  );
  await render(list(['one', 'two']));
  const { onLayout } = screen.getByText('two').parent!.props as { onLayout: (event: object) => void };
  await screen.rerender(list(['one']));
  const layout = { x: 0, y: 0, width: 100, height: 50 };
  expect(() => onLayout({ nativeEvent: { layout } })).not.toThrow();
});
