/*
 * Sends one message with the shared thing to each chosen league and conversation. The recipients
 * are made once from the ids passed in, and typing gives them new `clientId`s. `send` posts to all
 * of them at once. If all goes well it announces the share and leaves; after a reported failure
 * the screen stays with only the unreached recipients, so Send can simply be pressed again.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { showNetworkActionFailureToastIfNeeded, showToastAfterLeaving } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ComposePage } from '@/features/direct_messages/people/compose_page';
import { CHIP_PICTURE_WIDTH, PersonChip } from '@/features/direct_messages/people/person_chip';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { guid } from '@/platform/random_text';
import { getExternalShareUrl } from '@/rules/sharing';
import { createSharedAttachment, PARENT_TYPE } from '@/state/comment';
import { getDmTitle } from '@/state/dm';
import { AvatarLeague } from '@/ui/avatars';
import { AppTextInput } from '@/ui/inputs';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { pluralOf } from '@/utils/text';
import type { ShareRequest } from '../share_request';
import { postShare } from './post_share';
import { isSharedAsLink, SharePreview } from './share_preview';

interface Props extends ShareRequest {
  /**
   * The share sheet passes `leagueIds`, the screen for choosing friends passes `dmIds`. Recipients
   * are built from them on the first render only, so later changes to these props would not reach
   * the list.
   */
  leagueIds?: readonly string[];
  dmIds?: readonly string[];
  text?: string;
  /** For the step before this one, which keeps the text. */
  onType?: (text: string) => void;
}

/**
 * Also names the field for screen readers, as a placeholder is gone once something is typed.
 */
const HINT = 'Enter Message';

/** A recipient keeps its `clientId`: however often it is tried, it gets one message. */
const addressTo = (parentType: 'league' | 'dm', ids: readonly string[]) =>
  ids.map((parentId) => ({ parentType, parentId, clientId: guid() }));

/**
 * A kind without recipients is passed over, so a share to two leagues alone brings one toast.
 */
function announce(count: number, kind: string) {
  if (count > 0)
    showToastAfterLeaving({
      icon: 'success',
      text: `Shared to your ${pluralOf(count, kind)}!`,
    });
}

/**
 * A recipient's kind is not passed in, so the id is looked up in both maps, leagues first. If
 * neither knows it no chip is drawn, though the recipient still gets the message.
 */
function RecipientChip({ parentId }: { parentId: string }) {
  const league = useAppSelector((state) => state.league.leaguesMap[parentId]);
  const dm = useAppSelector((state) => state.dm.dmsMap[parentId]);
  const ownId = useAppSelector((state) => state.auth.user?.user_id);
  if (!league) return dm && <PersonChip name={getDmTitle(dm, ownId)} />;
  const { avatar, name, sport } = league;
  const picture = (
    <AvatarLeague avatar={avatar} name={name} sport={sport} width={CHIP_PICTURE_WIDTH} />
  );
  return <PersonChip name={name} picture={picture} />;
}

/** The last step of a share: who gets it, the user's own words, and how it will look. */
export function ShareContentScreen({ leagueIds = [], dmIds = [], onType, ...props }: Props) {
  // With the ids, `onType` and the text taken out, what remains is the request, and it is passed
  // to `SharePreview` whole.
  const { text: firstText = '', ...request } = props;
  const { shareType, shareData, shareParams } = request;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // `firstText` only seeds the field. From then on `typed` is what counts, and `onType` tells the
  // step before.
  const [typed, setTyped] = useState(firstText);
  const [isSending, setIsSending] = useState(false);
  /** After a failure, those whom it has not reached. */
  const [recipients, setRecipients] = useState(() => [
    ...addressTo(PARENT_TYPE.LEAGUE, leagueIds),
    ...addressTo(PARENT_TYPE.DM, dmIds),
  ]);

  function write(words: string) {
    setTyped(words);
    onType?.(words);
    // Other words are another message, and would count as sent already by the id of the last ones.
    setRecipients((held) => held.map((recipient) => ({ ...recipient, clientId: guid() })));
  }

  async function send() {
    // For a type shared as a link the address follows the words after a space: 'Look' becomes
    // 'Look', a space and the address. Other types are shown by a card, so their text stays as
    // typed.
    const text = isSharedAsLink(shareType)
      ? `${typed} ${getExternalShareUrl(shareType, shareData)}`
      : typed;
    const { attachment } = createSharedAttachment(shareData, shareParams);
    setIsSending(true);
    // `Promise.all` keeps the order of `recipients`, and the filter below matches outcomes to
    // recipients by place. A refused post is told by `errors` in its outcome.
    const outcomes = await Promise.all(
      recipients.map((recipient) => dispatch(postShare({ ...recipient, text, attachment }))),
    );
    // `find` yields the first outcome with errors, or undefined when there is none.
    if (showNetworkActionFailureToastIfNeeded(outcomes.find(({ errors }) => errors))) {
      // Of three recipients with errors only in `outcomes[1]`, just the second remains. Typing
      // during the wait changes ids but not places, so the match still holds.
      setRecipients((held) => held.filter((_, place) => outcomes[place].errors));
      return setIsSending(false);
    }
    // The counts come from the props, as `recipients` may have shrunk: three leagues, one of them
    // reached on a second try, are still announced as three.
    announce(leagueIds.length, 'league');
    announce(dmIds.length, 'DM');
    AnalyticsTracker.trackShareComplete(shareType);
    // `isSending` is left true, so the Send button keeps its loading state until the screen is
    // gone.
    leaveScreen(navigation);
  }

  // The chips are drawn from `recipients`, so after a partial failure the strip shows who is still
  // to be reached.
  return (
    <ComposePage
      action={<DefaultHeader.TextButton loading={isSending} onPress={send} text="Send" />}
      leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
      title="Share Preview"
    >
      <View style={styles.strip}>
        <ScrollView
          contentContainerStyle={styles.chips}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          tabIndex={0}
        >
          {recipients.map(({ parentId }) => (
            <RecipientChip key={parentId} parentId={parentId} />
          ))}
        </ScrollView>
      </View>
      <ScrollView contentContainerStyle={styles.message} keyboardShouldPersistTaps="handled">
        <AppTextInput
          accessibilityLabel={HINT}
          autoCapitalize="sentences"
          autoCorrect
          autoFocus
          multiline
          onChangeText={write}
          placeholder={HINT}
          style={[styles.input, GROWS_IN_BROWSERS]}
          value={typed}
        />
        <SharePreview {...request} />
      </ScrollView>
    </ComposePage>
  );
}

/** On phones an input grows with its text by itself. */
const GROWS_IN_BROWSERS: object = { fieldSizing: 'content' };

const themed = createThemedStyleSheet((theme) => ({
  strip: { height: 60, borderBottomWidth: 1, borderBottomColor: theme.backgroundCard },
  chips: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  message: { gap: 16, padding: 16 },
  input: { minHeight: 30, fontFamily: Fonts.INTER_MEDIUM, fontSize: 15, color: theme.primaryText },
}));
