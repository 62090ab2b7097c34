import { useRef, useState } from 'react';
import { Platform } from 'react-native';
import { messageStream } from '@/core/message_bus';
import { stringTailDiff } from '@/utils/text';
import { comesFromKey, getMentionQuery, keepMention } from './typed_text';
import { useKeptText } from './use_kept_text';

const TYPING_INTERVAL = 8000;
const EDITING_KEYS = ['Backspace', 'Tab', 'Enter'];

/** The text being written, with what typing sets off: notices to the others, and suggestions. */
export function useComposerText(parentId: string, onSendTypingIndicator: () => void) {
  const [text, setText] = useKeptText(parentId);
  // What "Reply" has put before the words. Left alone in a chat, it is no word of the user's either.
  const [addressee, setAddressee] = useState(() => (/^@\S+ $/.test(text) ? text : ''));
  const typing = useRef({ noticeAt: 0, lastKey: '', wasWritten: false, isSuggesting: false });

  function suggest(panelQuery: string | undefined) {
    const { isSuggesting } = typing.current;
    typing.current.isSuggesting = panelQuery !== undefined;
    if (panelQuery !== undefined) {
      const action = isSuggesting ? 'updatePanelQuery' : 'showPanel';
      const asked = { parentId, panelType: 'mention', panelQuery } as const;
      messageStream.onNext({ type: 'chat_message_stream', action, ...asked });
    } else if (isSuggesting) {
      messageStream.onNext({ type: 'chat_message_stream', action: 'hidePanel', parentId });
    }
  }

  function hold(next: string) {
    setText(next);
    if (!next.startsWith(addressee)) setAddressee('');
  }

  /** For a text that was not typed. */
  function write(written: string) {
    typing.current.wasWritten = written !== '';
    typing.current.lastKey = '';
    hold(written);
    suggest(undefined);
  }

  /** Puts a mention before what was typed, in place of the one that an earlier reply put there. */
  function addressTo(mention: string) {
    const typed = text.slice(addressee.length).trimStart();
    const isTyped = `${typed} `.startsWith(mention);
    write(mention + (isTyped ? typed.slice(mention.length) : typed));
    setAddressee(isTyped ? '' : mention);
  }

  function onChangeText(typed: string) {
    const { noticeAt, lastKey, wasWritten } = typing.current;
    if (Date.now() - noticeAt > TYPING_INTERVAL) {
      typing.current.noticeAt = Date.now();
      onSendTypingIndicator();
    }
    typing.current.wasWritten = false;
    // iOS applies a correction that was pending to the text that has taken the word's place. It names
    // a key for that, as for all but what is pasted.
    const isCorrection =
      lastKey && stringTailDiff(text, typed) && !comesFromKey(text, typed, lastKey);
    if (Platform.OS === 'ios' && wasWritten && isCorrection) return;
    const kept = keepMention(text, typed, lastKey);
    hold(kept);
    suggest(getMentionQuery(kept));
  }

  function noteKey(key: string) {
    typing.current.lastKey = key;
    if (EDITING_KEYS.includes(key)) typing.current.wasWritten = false;
  }

  return { text, write, addressTo, onChangeText, noteKey };
}
