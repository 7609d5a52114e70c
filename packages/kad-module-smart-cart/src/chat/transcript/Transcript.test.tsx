/*
 * Checks that a resumed conversation is drawn from its end, and that earlier messages come in when
 * the scroll position nears the top.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Conversation } from '../conversation/Conversation';
import { Transcript } from './Transcript';

jest.mock('../../delivery/state', () => ({ deliveryState: () => ({ catalogue: {} }) }));

test('a long conversation opens with its end, and scrolling up brings what came before', () => {
  const conversation = new Conversation(async () => ({ sixtyMinCart: null, oneDayCart: null }));
  const chat_history = Array.from({ length: 30 }, (_, at) => ({ chatId: `${at}`, humanMessage: `Question ${at}.` }));
  conversation.resume({ chat_history });
  render(<Transcript conversation={conversation} onPillPress={() => {}} />);
  const shown = () => screen.getAllByText(/^Question/).length;
  // Of 30 questions the first 10 are held back, so numbers 10 to 29 are drawn.
  expect(shown()).toBe(20);
  screen.getByText('Question 29.');

  // The test renderer lays nothing out, so the event itself must carry the offset and the heights.
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { y }, contentSize: { height: 2000 }, layoutMeasurement: { height: 700 } },
    });
  // This is the very end, as 2000 - 700 = 1300, and far from the top, so no earlier messages are
  // added.
  scrollTo(1300);
  expect(shown()).toBe(20);
  // An offset of 100 is below 600, and the held back count goes from 10 to `max(0, 10 - 20)`,
  // which is 0.
  scrollTo(100);
  expect(shown()).toBe(30);
});
