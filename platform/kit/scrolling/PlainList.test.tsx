import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PlainList } from './PlainList';

const rows = (count: number) => Array.from({ length: count }, (_, id) => ({ id }));
const renderItem = () => <Text>row</Text>;

test('draws every row, also later ones, where something else scrolls', () => {
  const { rerender } = render(
    <PlainList data={rows(40)} renderItem={renderItem} scrollEnabled={false} />,
  );
  expect(screen.getAllByText('row')).toHaveLength(40);
  rerender(<PlainList data={rows(60)} renderItem={renderItem} scrollEnabled={false} />);
  expect(screen.getAllByText('row')).toHaveLength(60);
});

test('keeps its header and footer while it is empty', () => {
  render(
    <PlainList
      data={[]}
      renderItem={renderItem}
      ListHeaderComponent={<Text>header</Text>}
      ListFooterComponent={<Text>footer</Text>}
      ListEmptyComponent={<Text>empty</Text>}
    />,
  );
  expect(['header', 'empty', 'footer'].map((text) => screen.queryByText(text))).not.toContain(null);
});
