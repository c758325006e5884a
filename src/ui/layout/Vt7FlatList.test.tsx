import {render, screen} from '@testing-library/react';
import {Text} from 'react-native';
import {Vt7FlatList} from './Vt7FlatList';

test('a long list draws only the rows near the screen', () => {
  const rows = Array.from({length: 1000}, (_, index) => index);
  render(<Vt7FlatList data={rows} keyExtractor={String} renderItem={({item}) => <Text>{`Row ${item}`}</Text>} />);
  const drawn = screen.getAllByText(/^Row /);
  expect(drawn[0]?.textContent).toBe('Row 0');
  expect(drawn.length).toBeLessThan(50);
});
