import { act, screen } from '@testing-library/react-native';
import { onFloatieReceived } from '@/state/floaties';
import { renderScreen } from '@/test/render_screen';
import { passTime } from '@/test/time';
import { FloatieCounter } from './floatie_counter';

jest.useFakeTimers();

function receive(count: number, parentId: string, isSelf: boolean) {
  const floatie = { userId: '1', displayName: 'ben', floatieUrl: 'floatie_fire', parentId };
  act(() => {
    for (let turn = 0; turn < count; turn += 1)
      onFloatieReceived({ ...floatie, parentType: 'topic' }, isSelf);
  });
}

it('counts the user’s floaties at once, and ten a window of the others’ at this topic', () => {
  renderScreen(<FloatieCounter topicId="7" />);
  screen.getByText('Like!');
  receive(12, '7', true);
  screen.getByText('12');
  receive(10, '8', false);
  receive(15, '7', false);
  passTime(300);
  screen.getByText('22');
});
