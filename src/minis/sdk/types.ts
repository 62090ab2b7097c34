import type { ToastRecord } from '@/core/message_bus';
import type { MiniEntitlement } from '@/core/services';
import type { Draft, DraftPick } from '@/rules/draft';
import type {
  League,
  LeagueUser,
  Matchup,
  Playoffs,
  Roster,
  RosterDraftPick,
  Transaction,
} from '@/state/league';
import type { MiniUser } from '@/state/mini';
import type { Player } from '@/state/player';
import type { SportInfo } from '@/state/sport_info';
import type { Topic } from '@/state/topic';
import type { ById } from '@/utils/records';

export type { MiniEntitlement };

/** A table that fills as it is read: a missing entry is fetched, and comes with the next record. */
type Fetched<Entry> = ById<Entry | undefined>;

/** What the app tells a mini of the user's fantasy life, as it stands now. Nothing in it may be changed. */
export interface MiniContext {
  /** Absent when nobody is signed in. */
  user?: MiniUser;
  /** The league that is chosen in the mini's header, or else in the app. */
  league?: League;
  /** The ids of the user's active leagues, in his own order. */
  userLeagueList: readonly string[];
  leaguesMap: Fetched<League>;
  /** League → roster → its team. */
  rostersInLeagueMap: Fetched<ById<Roster>>;
  userMap: Fetched<MiniUser>;
  /** League → round → roster → its side of the matchup. */
  matchupsInLeagueMap: ById<Fetched<ById<Matchup>>>;
  /** League → user → the member. */
  usersInLeagueMap: Fetched<ById<LeagueUser>>;
  playoffsInLeagueMap: Fetched<Playoffs>;
  /** League → ids of `transactionsMap`. */
  transactionsInLeagueMap: Fetched<readonly string[]>;
  transactionsMap: ById<Transaction>;
  sportInfoMap: Fetched<SportInfo>;
  draftsInLeagueMap: Fetched<readonly Draft[]>;
  draftPickTradesInLeagueMap: Fetched<readonly RosterDraftPick[]>;
  draftPicksInDraftMap: Fetched<readonly DraftPick[]>;
  /** Sport → player id → player. */
  playersInSportMap: ById<ById<Player>>;
  /** Pages of twenty, fetched like the entries of the tables above. */
  podcasts: readonly (readonly Topic[])[];
  videos: readonly (readonly Topic[])[];
  location: { state?: string; country?: string; hasPermission: string };
  actions: MiniActions;
}

/** What a mini can ask the app to do. */
export interface MiniActions {
  /** Opens one of the screens that the app lets minis lead to; any other name does nothing. */
  navigate: (screen: string, params?: object) => void;
  requestLocation: () => void;
  showToast: (toast: ToastRecord) => void;
  /**
   * Resolves to the notification's id, or to nothing unless the user has granted
   * "action:push_notification". Without a `timestamp`, in milliseconds, it comes at once.
   */
  scheduleNotification: (notification: {
    title: string;
    body: string;
    timestamp?: number;
  }) => Promise<string | undefined>;
  cancelNotification: (id: string) => Promise<void>;
}

/** Whether the mini has dealt with an event, or leaves it to the app. */
export type EventHandlerResult = 'CONSUMED' | 'PROPAGATE';

/** A mini puts its handlers in here. */
export interface MiniEvents {
  /** Without a handler that consumes it, the mini is left. */
  onBackButtonPressed?: () => EventHandlerResult | undefined;
}

/** What the view that a mini exports by default is drawn with. */
export interface MiniProps {
  context: MiniContext;
  /** The granted ones, with the data that they stand for. */
  entitlements: Readonly<Partial<Record<MiniEntitlement, unknown>>>;
  events: MiniEvents;
  actions: MiniActions;
  /** To be called once the mini has something to show. */
  _onLoadComplete: () => void;
}
