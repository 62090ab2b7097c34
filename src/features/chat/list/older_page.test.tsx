import '@/test/measured_lists';
import { FlashList } from '@shopify/flash-list';
import { render } from '@testing-library/react-native';

// The library does this only with our patch, which a new version of it must not lose.
it('draws only the neighbours of the rows in view when a page is put in front', async () => {
  const drawn: number[] = [];
  const renderItem = ({ item }: { item: number }) => {
    drawn.push(item);
    return null;
  };
  const listFrom = (first: number) => (
    <FlashList
      data={Array.from({ length: 100 - first }, (_, place) => first + place)}
      keyExtractor={String}
      renderItem={renderItem}
    />
  );
  const { rerender } = await render(listFrom(50));
  // Only its second drawing settles which rows the list keeps ready.
  await rerender(listFrom(50));
  expect(drawn.splice(0)).toContain(50);

  await rerender(listFrom(0));
  expect(drawn).toContain(49);
  expect(drawn.filter((item) => item < 40 || item >= 50)).toEqual([]);
});

const Cell = jest.fn((_row: { index: number; onLayout: (event: object) => void }) => null);

it('bears the measure of a row that has gone meanwhile', async () => {
  const listOf = (data: string[]) => (
    <FlashList CellRendererComponent={Cell} data={data} renderItem={() => null} />
  );
  const { rerender } = await render(listOf(['stays', 'goes']));
  await rerender(listOf(['stays']));
  const [gone] = Cell.mock.calls.find(([{ index }]) => index === 1)!;
  gone.onLayout({ nativeEvent: { layout: { width: 400, height: 40 } } });
});
