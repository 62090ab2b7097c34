import { useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { updateUserExclusion } from '@/state/responsible_gaming';
import { GradientButton } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { writeDuration } from './durations';
import { ExclusionPage, ExclusionText, StrongWords } from './exclusion_page';

interface SelfExclusionConfirmationProps {
  /** In days; null for ever. */
  duration: number | null;
}

export function SelfExclusionConfirmationScreen({ duration }: SelfExclusionConfirmationProps) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { loading, send } = useSending();
  const confirm = () =>
    send({
      request: () => dispatch(updateUserExclusion(duration)),
      onSuccess: (_, isHere) =>
        isHere && navigate('SelfExclusionStatusScreen', { isPostConfirmation: true }),
      news: 'Your self-exclusion has begun',
    });

  return (
    <ExclusionPage
      foot={<GradientButton loading={loading} onPress={confirm} text="AGREE AND CONTINUE" />}
      title="Confirmation"
    >
      <ExclusionText>
        {'You have chosen the option self-exclude '}
        {duration === null ? (
          <StrongWords>indefinitely</StrongWords>
        ) : (
          <>
            {'for '}
            <StrongWords>{writeDuration(duration)}</StrongWords>
          </>
        )}
        . Once you confirm below, you can no longer enter any paid-entry contest of skill offered by
        Tavolen.
      </ExclusionText>
      <ExclusionText>
        I acknowledge that (a) I want to be excluded from paid-entry contests of skill for the time
        that I have selected, (b) I will not try to circumvent this exclusion, for example with a
        second account, (c) closing my account or withdrawing my balance is my own responsibility,
        and (d) the exclusion stays in place until the timeframe ends and cannot be shortened before
        then.
      </ExclusionText>
    </ExclusionPage>
  );
}
