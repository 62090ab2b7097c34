import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { useAppStore } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { copyToClipboard } from '@/platform/clipboard';
import { getSiteAddress } from '@/rules/sharing';
import { getIsAudioEnabled, mute } from '@/state/audio';
import {
  getCanDeleteDraft,
  getCanLeaveDraft,
  getIsUserJoinedDraft,
  selectDraft,
} from '@/state/draft';
import { type MenuOption, openPopUpMenu } from '@/state/native_ui';
import { Colors } from '@/ui/theme';
import { useRoom } from '../room';
import { useDraftActions } from './use_draft_actions';

type Entry = MenuOption & { isShown: boolean };

/** Opens the menu of the draft, with what is possible in it now. */
export function useDraftMenu() {
  const { draftId, sport, isCommish, week } = useRoom();
  const actions = useDraftActions();
  const store = useAppStore();
  const navigation = useAppNavigation();

  return () => {
    const state = store.getState();
    const { status, type, league_id: leagueId } = selectDraft(state, draftId) ?? {};
    const texts = KEYS.draftboard.header;
    const hasSound = getIsAudioEnabled(state);
    const isDaily = week !== undefined;
    const isRunning = isCommish && status === 'drafting';
    const copyLink = async () => {
      const isCopied = await copyToClipboard(getSiteAddress('draft', sport, draftId));
      showToast(
        isCopied ? { text: 'Copied!' } : { icon: 'error', text: 'Unable to copy the link' },
      );
    };

    const entries: Entry[] = [
      {
        title: localize(texts.startButton, { type: leagueId ? 'League' : 'Mock' }),
        icon: 'play',
        isShown: isCommish && status === 'pre_draft',
        onPress: actions.start,
      },
      {
        title: localize(texts.resumeButton),
        icon: 'play',
        isShown: isCommish && status === 'paused',
        onPress: actions.resume,
      },
      {
        title: localize(texts.pauseButton),
        icon: 'pause',
        isShown: isRunning,
        onPress: actions.pause,
      },
      {
        title: localize(texts.endButton),
        icon: 'checkmark',
        isShown: isRunning,
        onPress: actions.end,
      },
      {
        title: localize(texts.endPhaseButton),
        icon: 'checkmark',
        isShown: isRunning && type === 'auction',
        onPress: actions.endPhase,
      },
      {
        title: localize(texts.settings),
        icon: 'cog',
        isShown: !isDaily,
        onPress: () => navigation.navigate('DraftboardSettingsScreen', { draftId, sport }),
      },
      {
        title: localize(hasSound ? texts.mute : texts.unmute),
        icon: 'play',
        isShown: true,
        onPress: () => store.dispatch(mute(hasSound)),
      },
      {
        title: localize(texts.copyUrl),
        icon: 'copy',
        isShown: !isDaily,
        onPress: copyLink,
      },
      {
        title: localize(texts.convertToLeague),
        icon: 'checkmark',
        isShown: isCommish && status === 'complete' && !leagueId && !isLeagueOfLegends(sport),
        onPress: actions.convertToLeague,
      },
      {
        title: localize(texts.duplicate),
        icon: 'copy',
        isShown: !leagueId && !isDaily,
        onPress: actions.duplicate,
      },
      {
        title: localize(texts.leaveDraft),
        icon: 'log-out',
        isShown: getCanLeaveDraft(state, draftId, isCommish) && !isDaily,
        onPress: actions.leave,
      },
      {
        title: localize(texts.notificationSettings),
        icon: 'notifications',
        isShown: getIsUserJoinedDraft(state, draftId, state.auth.user?.user_id),
        onPress: () => navigation.navigate('DraftboardNotificationScreen', { draftId }),
      },
      {
        title: localize(texts.deleteDraft),
        icon: 'trash',
        titleColor: Colors.FLAT_RED,
        isShown: getCanDeleteDraft(state, draftId, isCommish) && !isDaily,
        onPress: actions.remove,
      },
    ];
    const shown = entries.filter(({ isShown }) => isShown).map(({ isShown: _, ...entry }) => entry);
    store.dispatch(openPopUpMenu(shown));
  };
}
