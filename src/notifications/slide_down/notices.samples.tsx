import { useAppDispatch } from '@/core/store';
import { type SlideDownRequest, triggerSlideDownNotification } from '@/state/native_ui';
import { OutlineButton } from '@/ui/buttons';
import { noAction, SampleRow, type Samples } from '@/ui/samples';
import { ColorsV2 } from '@/ui/theme';
import type { NoticeLeague } from './notice_types';

const league: NoticeLeague = {
  name: 'Monday Night Miracle',
  sport: 'nfl',
  season: '2026',
  status: 'pre_draft',
  settings: { num_teams: 12 },
  scoring_settings: { rec: 0.5 },
};
const leagueId = '1';

const newSeason = (sport: string): SlideDownRequest => ({
  notificationType: 'new_season_reminder',
  payload: { sport },
});

function Posters({ requests }: { requests: Record<string, SlideDownRequest> }) {
  const dispatch = useAppDispatch();
  return (
    <SampleRow>
      {Object.entries(requests).map(([text, request]) => (
        <OutlineButton
          height={36}
          key={text}
          onPress={() => dispatch(triggerSlideDownNotification(request))}
          text={text}
        />
      ))}
    </SampleRow>
  );
}

const REMINDERS: Record<string, SlideDownRequest> = {
  Channels: { notificationType: 'channels_reminder' },
  Draft: {
    notificationType: 'draft_reminder',
    payload: {
      draftId: '1',
      sport: 'nfl',
      leagueName: league.name,
      startTime: Date.UTC(2026, 8, 1, 23, 30),
      stage: 'due',
      isCommish: true,
    },
  },
  Lineup: { notificationType: 'lineup_reminder', payload: { leagueId, week: 9, emptySlots: 2 } },
  Playoffs: {
    notificationType: 'playoffs_reminder',
    payload: { leagueId, isCommish: true },
    height: 200,
    disableAutoClose: true,
  },
  Texts: {
    notificationType: 'sms_reminder',
    payload: { leagueId, sport: 'nfl' },
    height: 200,
    disableAutoClose: true,
    backgroundColor: ['#49DDB8', '#0EAADA'],
  },
};

const PROMOTIONS: Record<string, SlideDownRequest> = {
  Cookies: { notificationType: 'cookie_giveaway' },
  'Squad offer': { notificationType: 'create_squad_promo_reminder', payload: { leagueId } },
  'New squad': {
    notificationType: 'create_squad_reminder',
    payload: { leagueId, sport: 'lounge' },
  },
  Baseball: { notificationType: 'mlb_squad_promo' },
  Football: newSeason('nfl'),
  Basketball: newSeason('nba'),
  Bracket: newSeason('cbb'),
  Esports: newSeason('lcs'),
  Motivation: {
    notificationType: 'create_league_motivation',
    payload: {
      id: 'sample',
      title: 'Start a new league',
      description: 'Invite just a few friends',
      motivation: 'Your friends can help fill the league.',
      mainColor: ColorsV2.APP_REDDISH_PINK,
      openAction: noAction,
    },
  },
};

const CONFIRMATIONS: Record<string, SlideDownRequest> = {
  Joined: {
    notificationType: 'join_matchmaking_league',
    payload: { leagueId, lobby: { sport: 'nfl', season: '2026', season_type: 'regular' } },
  },
  Imported: { notificationType: 'league_import_success', payload: { league, platform: 'espn' } },
  'League created': { notificationType: 'league_created_confirmation', payload: { league } },
  'Pool created': {
    notificationType: 'league_created_confirmation',
    payload: { league: { ...league, sport: 'cbb' } },
  },
  Member: { notificationType: 'league_created_onboarding', payload: { league, isCommish: false } },
  Commissioner: {
    notificationType: 'league_created_onboarding',
    payload: { league, isCommish: true },
  },
};

export const samples: Samples = {
  Reminders: () => <Posters requests={REMINDERS} />,
  Promotions: () => <Posters requests={PROMOTIONS} />,
  Confirmations: () => <Posters requests={CONFIRMATIONS} />,
};
