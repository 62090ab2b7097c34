import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { useAppSelector, useAppStore } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { shareText } from '@/platform/share';
import { getDraftName } from '@/rules/draft';
import { getSiteAddress } from '@/rules/sharing';
import { getIsUserJoinedDraft, selectDraft } from '@/state/draft';
import { RowButton } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useRoom } from '../room';
import { BannerRow } from './banner_row';

/** A mock draft asks for company before it begins, and for an audience once it is done. */
export function MockDraftBanners() {
  const { draftId, sport, isReady, week } = useRoom();
  const store = useAppStore();
  const navigation = useAppNavigation();
  const isMock = useAppSelector((state) => !selectDraft(state, draftId)?.league_id);
  const status = useAppSelector((state) => selectDraft(state, draftId)?.status);
  const hasJoined = useAppSelector((state) =>
    getIsUserJoinedDraft(state, draftId, state.auth.user?.user_id),
  );
  if (!isReady || !isMock || week !== undefined) return null;

  const link = getSiteAddress('draft', sport, draftId);
  const { shareMockDone, invite } = KEYS.draftboard.screen;
  const share = async () => {
    const title = getDraftName(selectDraft(store.getState(), draftId));
    const outcome = await shareText({ title, message: `${title}: ${link}`, url: link });
    if (outcome === 'copied') showToast({ text: 'Link copied' });
    if (outcome === 'failed') showToast({ icon: 'error', text: 'Unable to share the draft' });
  };
  if (status === 'complete') {
    return (
      <Prompt
        button={localize(KEYS.common.Share)}
        icon="trophy"
        onPress={share}
        texts={shareMockDone}
      />
    );
  }
  return status === 'pre_draft' ? (
    <Prompt
      button={localize(KEYS.common.Invite)}
      icon="people"
      onPress={() =>
        // Only those in the draft can make an invitation; the others show the board itself.
        navigation.navigate('DraftboardInviteScreen', {
          draftId,
          inviteLink: hasJoined ? undefined : link,
        })
      }
      texts={invite}
    />
  ) : null;
}

interface PromptProps {
  icon: IconName;
  texts: Record<'header' | 'description', Parameters<typeof localize>[0]>;
  button: string;
  onPress: () => void;
}

function Prompt({ icon, texts, button, onPress }: PromptProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  return (
    <BannerRow backgroundColor={theme.backgroundDark}>
      <Icon color={theme.mint} name={icon} size={24} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.header}>
          {localize(texts.header)}
        </AppText>
        <AppText numberOfLines={1} style={styles.description}>
          {localize(texts.description)}
        </AppText>
      </View>
      <RowButton onPress={onPress} text={button.toUpperCase()} />
    </BannerRow>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  texts: { flex: 1, minHeight: 48, justifyContent: 'center' },
  header: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  description: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
