/*
 * Shows an invitation to create a league and remembers, in a map shared by the whole module, how
 * the user answered it. Showing a prompt clears its entry, a button writes the answer and then
 * closes, and the prompt's `closeAction` runs when the notice unmounts. The map lives in memory,
 * so it starts empty with each launch of the app.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { noticeImages } from '@/assets/catalogues/notices';
import { Fonts } from '@/ui/theme';
import {
  Backdrop,
  Buttons,
  CornerPicture,
  FilledButton,
  LineButton,
  NoticeText,
  NoticeTitle,
  WHITE,
} from '../notice_parts';
import type { NoticeProps } from '../notice_types';

/** An invitation to start a league. */
export interface MotivationPrompt {
  /**
   * The key of the answer map: prompts that share an id overwrite each other's answer.
   */
  id: string;
  title: string;
  description: string;
  motivation: string;
  /**
   * Fills the backdrop behind white text and colours the label on the white button, so it must
   * stand out against white.
   */
  mainColor: string;
  /**
   * Runs on + CREATE alone, after `onClose` has been called.
   */
  openAction: () => void;
  /** Runs once the notice is gone, however it was closed. */
  closeAction?: () => void;
}

/**
 * Undefined means that neither button was pressed: the notice is still open, or it went away by
 * other means.
 */
type Answer = 'pressed_close' | 'pressed_action' | undefined;

/** Prompt id → what the user did when it last showed. */
export const motivationDataActionState: Record<string, Answer> = {};

function noteAnswer({ id }: MotivationPrompt, answer: Answer) {
  motivationDataActionState[id] = answer;
}

export function NotificationCreateLeagueMotivation(props: NoticeProps<'create_league_motivation'>) {
  const { payload: prompt, height, onClose } = props;
  // The prompt must keep its identity while shown: a new object with the same content would run
  // the old one's `closeAction` and clear the answer.
  useEffect(() => {
    noteAnswer(prompt, undefined);
    return () => prompt.closeAction?.();
  }, [prompt]);

  // The answer is written before `onClose`, so that `closeAction`, run on unmount, can already
  // read it.
  const decline = () => {
    noteAnswer(prompt, 'pressed_close');
    onClose();
  };
  const create = () => {
    noteAnswer(prompt, 'pressed_action');
    onClose();
    prompt.openAction();
  };

  return (
    <>
      <Backdrop color={prompt.mainColor} />
      <CornerPicture
        source={noticeImages.motivation}
        style={{ ...styles.picture, height: height - 10 }}
      />
      <NoticeTitle color={WHITE} screenShrink={2} style={styles.title}>
        {prompt.title}
      </NoticeTitle>
      <NoticeTitle
        accessibilityRole="text"
        color={WHITE}
        screenShrink={2}
        style={styles.description}
      >
        {prompt.description}
      </NoticeTitle>
      <NoticeText color={WHITE} numberOfLines={2} screenShrink={1} style={styles.motivation}>
        {prompt.motivation}
      </NoticeText>
      <Buttons>
        <LineButton borderColor={WHITE} height={30} onPress={decline} text="CLOSE" />
        <FilledButton
          color={prompt.mainColor}
          fill={WHITE}
          height={30}
          onPress={create}
          text="+ CREATE"
        />
      </Buttons>
    </>
  );
}

/**
 * The picture starts 10 from the top and gets the notice's height less 10, so a height of 230
 * gives 220 and it ends at the lower edge.
 */
const styles = StyleSheet.create({
  picture: { top: 10, right: 0, width: '66%', opacity: 1 },
  title: { fontFamily: Fonts.POPPINS_BLACK, fontSize: 24 },
  description: { fontSize: 20, lineHeight: 24 },
  motivation: { fontSize: 16, lineHeight: 20, marginRight: 64 },
});
