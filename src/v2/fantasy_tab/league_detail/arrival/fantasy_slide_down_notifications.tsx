import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  setHasSeenChannelsReminderDropDownSlider,
  setHasSeenPlayoffsReminderDropDownSlider,
  setHasSeenSmsReminderDropDownSlider,
} from '@/state/native_popup';
import {
  type SlideDownRequest,
  triggerSlideDownNotification,
  withdrawLeagueReminders,
} from '@/state/native_ui';
import { type Gradient, useAppTheme } from '@/ui/theme';
import {
  useHasFreeTeam,
  useIsCommish,
  useLeagueSport,
  useLeagueStatus,
  useWeeksUntilPlayoffs,
} from '../../hooks';
import { useLineupReminder } from './use_lineup_reminder';
import { useSquadNotice } from './use_squad_notice';

interface Props {
  leagueId: string;
  /** Handed over by whoever opened the league. */
  triggerConfirmation?: SlideDownRequest;
  /** The league's screen is ready for notices. */
  isAllowed: boolean;
  /** No notice has come up, so a hint won't be covered. */
  onQuiet?: () => void;
}

const REMINDER = { height: 200, disableAutoClose: true };

/** The sports whose drafts are announced by text message. */
const SMS_COLORS: Partial<Record<string, Gradient>> = {
  nba: ['#ffae58', '#ff4542'],
  nfl: ['#49DDB8', '#0EAADA'],
};

/** Draws nothing. When a league opens, raises the opener's notice, then at most one reminder. */
export function FantasySlideDownNotifications(props: Props) {
  const { leagueId, triggerConfirmation, isAllowed, onQuiet } = props;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { mint } = useAppTheme();
  const sport = useLeagueSport(leagueId) ?? '';
  const isCommish = useIsCommish(leagueId);
  const status = useLeagueStatus(leagueId);
  // An earlier season's weeks are not those of the calendar.
  const arePlayoffsNext = useWeeksUntilPlayoffs(leagueId) === 1 && status !== 'complete';
  // As long as teams are free, an advertisement would lie over the card that fills them.
  const hasFreeTeam = useHasFreeTeam(leagueId);
  const knowsPlayoffs = useAppSelector(
    ({ nativePopup }) => nativePopup.hasSeenPlayoffsReminderDropDownSlider[leagueId],
  );
  const knowsSms = useAppSelector(
    ({ nativePopup }) => nativePopup.hasSeenSmsReminderDropDownSlider,
  );
  const lacksChannels = useAppSelector(
    ({ channel, nativePopup }) =>
      channel.channels.length === 0 && !nativePopup.hasSeenChannelsReminderDropDownSlider,
  );
  const tellOfSquads = useSquadNotice(leagueId);
  const confirmed = useRef<SlideDownRequest>(undefined);
  // No other reminder was due.
  const [isLineupsTurn, setIsLineupsTurn] = useState(false);
  useLineupReminder(leagueId, isLineupsTurn);

  useEffect(() => {
    if (!isAllowed || !triggerConfirmation || triggerConfirmation === confirmed.current) return;
    confirmed.current = triggerConfirmation;
    dispatch(triggerSlideDownNotification(triggerConfirmation));
  }, [dispatch, isAllowed, triggerConfirmation]);

  const remind = useEffectEvent((leagueId: string) => {
    const raise = (request: SlideDownRequest) =>
      dispatch(triggerSlideDownNotification({ ...REMINDER, ...request }));
    const backgroundColor = SMS_COLORS[sport];
    if (arePlayoffsNext && !knowsPlayoffs) {
      const payload = { leagueId, isCommish };
      const onShow = () => dispatch(setHasSeenPlayoffsReminderDropDownSlider(leagueId));
      raise({ notificationType: 'playoffs_reminder', payload, backgroundColor: mint, onShow });
    } else if (triggerConfirmation) {
      // Whoever has just come in looks around first: the rest can wait for the next visit.
      setIsLineupsTurn(true);
    } else if (status === 'pre_draft' && !knowsSms && backgroundColor) {
      const payload = { sport, leagueId };
      const onShow = () => dispatch(setHasSeenSmsReminderDropDownSlider());
      raise({ notificationType: 'sms_reminder', payload, backgroundColor, onShow });
    } else if (tellOfSquads) {
      tellOfSquads();
    } else if (lacksChannels && hasFreeTeam === false) {
      dispatch(
        triggerSlideDownNotification({
          notificationType: 'channels_reminder',
          payload: { leagueId },
          disableAutoClose: true,
          onShow: () => dispatch(setHasSeenChannelsReminderDropDownSlider()),
        }),
      );
    } else {
      setIsLineupsTurn(true);
      onQuiet?.();
    }
  });
  useEffect(() => {
    if (isAllowed) remind(leagueId);
  }, [isAllowed, leagueId]);
  // They speak of "your" draft or lineup: over another league they would mislead, and over the draft
  // room they would cover what the user has gone there for.
  useEffect(() => {
    const withdraw = () => withdrawLeagueReminders(leagueId);
    const ignoreLeaving = navigation.addListener('blur', withdraw);
    return () => {
      ignoreLeaving();
      withdraw();
    };
  }, [leagueId, navigation]);

  return null;
}
