/*
 * Frames a matchmaking form: a collapsing title, a SAVE button, the validation messages and
 * whatever fields the caller passes as children. The caller owns the form data and the request,
 * while this component decides when the request may go out. A press on SAVE first validates the
 * data, and only a faultless result reaches the caller's save and, on success, its onSaved.
 */
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import type { Failure } from '@/core/api';
import { showToast } from '@/core/message_bus';
import { CollapsingTitleScreen, DefaultHeader, useRevealOnPage } from '@/navigation';
import { type MatchmakingPreferences, validatePreferences } from '@/rules/matchmaking';
import { useRestartHold, useSending } from '@/ui/hooks';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';

interface MatchmakingFormProps {
  title: string;
  subtitle: string;
  sport: string;
  /**
   * The type demands no more than the message, so a user's preferences and a league's offer both
   * fit. The whole object still goes to the validation.
   */
  formData: Pick<MatchmakingPreferences, 'message'>;
  isNoteRequired?: boolean;
  save: () => Promise<Partial<Failure>>;
  /** The toast stays for the screen that comes. */
  onSaved: () => void;
  children: ReactNode;
}

/** What somebody looks for, or what a league offers. It can be saved as it opens. */
export function MatchmakingForm({ sport, formData, save, onSaved, ...form }: MatchmakingFormProps) {
  const { loading, send } = useSending();
  useRestartHold(true);
  const [errors, setErrors] = useState<string[]>([]);

  // The faults are stored even when there are none, which clears the messages of an earlier
  // attempt before the request starts. With at least one fault nothing is sent.
  const submit = () => {
    const faults = validatePreferences(formData, sport, form.isNoteRequired).errors;
    setErrors(faults);
    if (faults.length > 0) return;
    return send({
      request: save,
      onSuccess: onSaved,
      onErrors: () => showToast({ icon: 'error', text: 'Uh Oh. There was an error.' }),
      toast: { icon: 'success', text: 'Saved!' },
    });
  };

  return (
    <CollapsingTitleScreen
      rightContent={<DefaultHeader.TextButton loading={loading} onPress={submit} text="SAVE" />}
      subtitle={form.subtitle}
      title={form.title}
    >
      {errors.length > 0 && <Faults messages={errors} />}
      {form.children}
    </CollapsingTitleScreen>
  );
}

/** Scrolls itself into sight. */
function Faults({ messages }: { messages: string[] }) {
  // The block is mounted only while there are messages, and onLayout fires once it has been
  // measured. Revealing it there, and not on the press, means that its position is known by then.
  const view = useRef<View>(null);
  const reveal = useRevealOnPage();
  return (
    <View onLayout={() => view.current && reveal(view.current)} ref={view}>
      <ValidationMessageBlock
        isInset
        messages={messages}
        type={ValidationMessageBlockConstants.MessageType.Error}
      />
    </View>
  );
}
