import { changelogImages } from '@/assets/catalogues/changelog';
import * as prompts from '@/core/prompts';
import { playerTimesUp } from '@/core/sounds';
import { openCSConversationMessenger, presentIntercomHelpCenter } from '@/core/support';
import { GradientButton } from '../buttons';
import { Picture } from '../images';
import { noAction, SampleOwner, type Samples } from '../samples';
import { AppText } from '../text';

/** A button, and beneath it what its task answered. */
const trial = (text: string, task: () => unknown) => () => (
  <SampleOwner<unknown> initial={undefined}>
    {(answer, setAnswer) => (
      <>
        <GradientButton onPress={async () => setAnswer(await task())} text={text} />
        {answer !== undefined && <AppText color="white">{JSON.stringify(answer)}</AppText>}
      </>
    )}
  </SampleOwner>
);

/** Set the answers in the page's console, such as `pretend({ permissions: { CAMERA: 'blocked' } })`. */
export const samples: Samples = {
  'A permission': trial('ASK FOR THE CAMERA', () =>
    prompts.requestPermissionsAndroid([
      { permission: 'CAMERA', neverAskAgainMessage: 'Allow Camera permissions to take pictures' },
    ]),
  ),
  Biometrics: trial('UNLOCK', prompts.openBiometricsAuthPrompt),
  'A link': trial('OPEN A LINK', () =>
    prompts.openExternalLink('https://tavolen.example', { useClipboardOnFailure: true }),
  ),
  'Confirm, then act': trial('DECLINE', () =>
    prompts.promptAndConfirmAction('Decline this request?', 'Request declined.', noAction),
  ),
  'The help centre': trial('READ THE HELP', presentIntercomHelpCenter),
  'A conversation': trial('WRITE TO SUPPORT', () => openCSConversationMessenger('KitGallery')),
  'Time is up': trial('PLAY A SOUND', playerTimesUp),
  'The picture of the release notes': () => <Picture source={changelogImages.big_winner} />,
};
