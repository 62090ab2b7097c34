/*
 * Drives the chat input through its field, its buttons and the message bus, with the host's
 * callbacks mocked, and tests the text helpers directly. The cases cover mentions, replies, kept
 * texts, late keyboard corrections, typing notices and missing rights. Several render the input
 * twice, since the same chat can be open above itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import type { CachedComment } from '@/state/comment';
import { announceAppState } from '@/test/device_events';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { startReply } from '../row/start_reply';
import { ChatInput } from './chat_input';
import { getMentionQuery, keepMention, replaceLastWord } from './typed_text';

const field = () => screen.getByPlaceholderText('Start chatting');
/**
 * This changes the text without a key press, which the input takes for a paste. Tests that need a
 * key fire it themselves beforehand.
 */
const type = (text: string) => fireEvent.changeText(field(), text);
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));

function replyTo(name: string, more?: Partial<CachedComment>) {
  const comment = { message_id: '7', text: 'Who?', author_display_name: name, ...more };
  act(() => startReply('1', comment as CachedComment));
}

function renderInput(props?: Partial<ComponentProps<typeof ChatInput>>) {
  const host = {
    triggerSubmit: jest.fn(),
    onSendTypingIndicator: jest.fn(),
    onPressUploadMedia: jest.fn(),
    onPressShowGiphy: jest.fn(),
    onPasteFile: jest.fn(),
  };
  renderScreen(
    <ChatInput chatType="dm" isFocused isReadyToSubmit parentId="1" {...host} {...props} />,
  );
  return host;
}

liveSession();

// Only a blank divides words. In the last row the line break belongs to the word, so "hi\n@ma"
// does not begin with "@", and a choice replaces all of it. In the third row the last word is the
// empty one after the blank, so the choice is added.
it.each([
  ['hi @', '', 'hi @ann '],
  ['@ma', 'ma', '@ann '],
  ['hi @ma ', undefined, 'hi @ma @ann '],
  ['hi\n@ma', undefined, '@ann '],
])('in %j looks for %j, and a choice makes it %j', (text, query, chosen) => {
  expect(getMentionQuery(text)).toBe(query);
  expect(replaceLastWord(text, '@ann ')).toBe(chosen);
});

it('undoes a keyboard’s correction of a name, but of no other word', () => {
  expect(keepMention('hi @teh', 'hi the ', ' ')).toBe('hi @teh ');
  expect(keepMention('hi teh', 'hi the ', ' ')).toBe('hi the ');
});

it('sends no blank text, any other as it was typed, and a reply only once', () => {
  const { triggerSubmit } = renderInput();
  type('   ');
  send();
  replyTo('ben');
  send();
  type(' me ');
  send();
  expect(triggerSubmit.mock.calls).toEqual([
    ['@ben ', { type: 'reply', data: { displayName: 'ben', text: 'Who?', messageId: '7' } }],
    [' me ', undefined],
  ]);
});

it('has what was typed again for whoever comes back to the chat, but not in another or after sending', () => {
  const comeTo = (parentId: string) => {
    screen.unmount();
    renderInput({ parentId });
  };
  renderInput();
  type('Half a thou');
  announceAppState('background');
  // Going to the background stores the text while the input is still mounted. The words typed
  // after that have to be stored on leaving.
  expect(appStore.getState().ui.typedTexts).toEqual({ 1: 'Half a thou' });
  type('Half a thought');
  comeTo('2');
  expect(field()).toHaveDisplayValue('');
  comeTo('1');
  expect(field()).toHaveDisplayValue('Half a thought');
  send();
  comeTo('1');
  expect(field()).toHaveDisplayValue('');
});

it('keeps what was typed in a chat that a push has opened over itself', () => {
  renderInput();
  // The next render makes `screen` stand for the new tree, so the first tree's unmount has to be
  // taken beforehand. The upper input leaves first, and the empty one beneath must not wipe out
  // what it stored.
  const leaveFirst = screen.unmount;
  renderInput();
  type('Half a thought');
  screen.unmount();
  leaveFirst();
  renderInput();
  expect(field()).toHaveDisplayValue('Half a thought');
});

it.each([
  ['pasted', undefined, '@ben see this', '@ben see this'],
  ['corrected by the keyboard', 's', '@ben see this', '@ben se'],
  ['completed by a suggestion', 'see', '@ben see', '@ben see'],
  ['changed in its middle', 'h', '@ben she', '@ben she'],
])('on an iPhone, a text that is %s right after "Reply"', (_how, key, typed, shown) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  renderInput();
  type('se');
  replyTo('ben');
  if (key) fireEvent(field(), 'keyPress', { nativeEvent: { key } });
  type(typed);
  expect(field()).toHaveDisplayValue(shown);
  jest.restoreAllMocks();
});

it('keeps what was typed before "Reply", and mentions only whom it answers', () => {
  const { triggerSubmit } = renderInput();
  type('at noon');
  replyTo('ben');
  expect(field()).toHaveDisplayValue('@ben at noon');
  replyTo('cleo');
  expect(field()).toHaveDisplayValue('@cleo at noon');
  replyTo('Bot', { author_is_bot: true });
  expect(field()).toHaveDisplayValue('at noon');
  send();
  expect(triggerSubmit).toHaveBeenCalledWith('at noon', expect.objectContaining({ type: 'reply' }));

  type('@ben at one');
  replyTo('ben');
  expect(field()).toHaveDisplayValue('@ben at one');
  replyTo('cleo');
  expect(field()).toHaveDisplayValue('@cleo @ben at one');

  type('@ben');
  replyTo('ben');
  expect(field()).toHaveDisplayValue('@ben ');
});

it('leaves the words alone that wait in the same chat beneath', () => {
  renderInput({ isFocused: false });
  // This text goes into the unfocused input. Its field is kept in a variable because the second
  // render changes what field() finds.
  type('Half a thought');
  const beneath = field();
  renderInput();
  type('Hi @an');
  const choice = { parentId: '1', text: '@ann ' };
  act(() => messageStream.onNext({ type: 'chat_input_text', action: 'updateText', ...choice }));
  expect(field()).toHaveDisplayValue('Hi @ann ');
  replyTo('ben');
  expect(field()).toHaveDisplayValue('@ben Hi @ann ');
  expect(beneath).toHaveDisplayValue('Half a thought');
});

it('tells of typing at most once in eight seconds', () => {
  const { onSendTypingIndicator } = renderInput();
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now');
  // The interval is 8000 ms: the first text gives notice, the one at 5 s does not, and at 9 s more
  // than 8 s have passed since the first.
  const counts = [0, 5, 9].map((seconds) => {
    clock.mockReturnValue(start + seconds * 1000);
    type(`${seconds}`);
    return onSendTypingIndicator.mock.calls.length;
  });
  clock.mockRestore();
  expect(counts).toEqual([1, 1, 2]);
});

it('keeps the text of somebody who may not write, and offers them nothing to attach', () => {
  const { triggerSubmit } = renderInput({
    chatType: 'topic',
    channelId: '2',
    isReadyToSubmit: false,
  });
  type('Let me in');
  send();
  expect(triggerSubmit).not.toHaveBeenCalled();
  expect(field()).toHaveDisplayValue('Let me in');
  expect(screen.queryByRole('button', { name: 'Attach' })).toBeNull();
});
