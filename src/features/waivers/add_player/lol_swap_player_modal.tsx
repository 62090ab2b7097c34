/*
 * Compares a newcomer with the teammate in the same role and sends the swap, or the claim, from a
 * single sheet. The outer component finds the league, the roster and whoever has to leave, then
 * mounts the inner one, which feeds them to the pickup form. Both players go through the same
 * averages hook, which returns raw numbers for comparing and texts for showing. The button hands
 * control to the form's goOn, which validates and sends without a confirmation step. When nobody
 * leaves, the right side stays in place with a placeholder and blank figures.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useLolScoring } from '@/features/player_card/lol/lol_scoring';
import { MostPlayedChampions } from '@/features/player_card/lol/most_played_champions';
import { useLeagueSplit } from '@/features/players/lol/use_league_split';
import { hasTeamPlayed } from '@/rules/games';
import { getKDAFromStats } from '@/rules/lol';
import { getPlayerName } from '@/rules/players';
import { calcScore } from '@/rules/scoring';
import type { League, Roster } from '@/state/league';
import { getAverageStatsOrDefault, getPlayerAverageStats, type Player } from '@/state/player';
import { getAllScores, getChampionsPlayerMapFromScore, getScoresForRound } from '@/state/score';
import { GradientButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Center, Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { GrabHandle, SheetCard } from '@/ui/sheets';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getButtonGradientForSport, useAppTheme } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';
import { getServerTime } from '@/utils/server_time';
import { useOwnTeam } from '../own_team';
import { getLeagueWeek, useWaiverFacts } from '../waiver_status';
import type { AddDropPlayerSheetProps } from './add_drop_player_sheet';
import { PickupBid, PickupErrors } from './pickup_bid';
import { usePickupForm } from './use_pickup_form';

/**
 * Puts a League of Legends player on the user's team, or claims him. A team has one player for each
 * role, so whoever has his goes for him.
 */
export function LolSwapPlayerModal(props: AddDropPlayerSheetProps) {
  const { league, roster } = useOwnTeam(props.leagueId);
  useWaiverFacts(props.leagueId);
  // The outer fields are spread last, so a position on playerData itself wins over the one in its
  // nested player. Swap merges the two in the same order, which keeps the role that is searched
  // here equal to the one that is shown.
  const { position } = { ...props.playerData.player, ...props.playerData };
  // Being in player_map isn't enough: the id must also be in roster.players. The form filters its
  // drops by that same list, so a match outside it would be shown as leaving but dropped from the
  // request. Without a roster nobody is found, and the sheet becomes a plain add.
  const leaving = Object.values(roster?.player_map ?? {}).find(
    (held) => held.position === position && roster?.players?.includes(held.player_id),
  );
  // The form holds who leaves: another one, such as after a co-owner's swap, begins it anew.
  return league ? (
    <Swap {...props} league={league} roster={roster} leaving={leaving} key={leaving?.player_id} />
  ) : null;
}

/** A starter stays until the league's week is over. */
function useHasPlayed(leagueId: string, player: Player | undefined): boolean {
  return useAppSelector((state) => {
    // Reads the league without a check, so it has to be in the store already. Swap is mounted only
    // once the league has been found.
    const { settings } = state.league.leaguesMap[leagueId];
    const place = getLeagueWeek(state, leagueId);
    // The week counts as over once it has been scored: with last_scored_leg 5, week 5 is over and
    // week 6 is not. A league without a scored week counts as 0.
    const isWeekOver = (settings.last_scored_leg ?? 0) >= place.week;
    if (!player?.team || isWeekOver) return false;
    // The teams are the keys of what hasTeamPlayed returns, hence the "in". Time comes from the
    // server, so a wrong clock on the device doesn't decide who is locked.
    return (
      player.team in hasTeamPlayed(getScoresForRound(state, place), place.sport, getServerTime())
    );
  });
}

interface SwapProps extends AddDropPlayerSheetProps {
  league: League;
  roster?: Roster;
  /** Has the newcomer's role so far. */
  leaving?: Player;
}

function Swap(props: SwapProps) {
  const { leagueId, sport, playerData, playerStatus, league, roster, leaving, onClose } = props;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const player = { ...playerData.player, ...playerData };
  const isClaim = playerStatus === 'waiver';
  // The form reads leaving just for its initial state, which is why the parent remounts this
  // component by key when that player changes. With isAtOnce, one press validates and sends, as
  // the comparison already shows both sides of the swap.
  const form = usePickupForm({
    ...{ league, roster, player, isClaim, onClose, leaving },
    isAtOnce: true,
  });
  // The hook stands before the && so that it runs on every render, as hooks must. A claim isn't
  // locked, even if the leaving player's team has played.
  const isLocked = useHasPlayed(leagueId, leaving) && !isClaim;
  const season = useLeagueSplit(leagueId);
  const newcomer = useRecord(leagueId, sport, season, player);
  const other = useRecord(leagueId, sport, season, leaving);
  // The key names no player, because one load of the season's scores serves the champions on both
  // sides.
  useLoadWhenMissing(`champions of ${sport} ${season}`, (dispatch) =>
    dispatch(getAllScores(sport, 'regular', season)),
  );

  // Compared with undefined and not by truthiness, so a bid of 0 still reads 'CLAIM FOR $0'. A
  // league without bids gives plain 'CLAIM'.
  const claim = form.bid === undefined ? 'CLAIM' : `CLAIM FOR $${form.bid}`;
  const text = isClaim ? claim : leaving ? 'ADD AND DROP' : 'ADD';
  // Compares the unrounded worth and not the texts, so one of two figures that look alike can be
  // bold: 250.04 and 250.01 CS both read 250.0. An exact tie makes neither bold. The points
  // further down use >= for the newcomer, so a tie there favors him.
  const line = (label: string, key: 'winRate' | 'kda' | 'cs') => (
    <Row style={styles.line}>
      <Figure isBetter={newcomer.worth[key] > other.worth[key]}>{newcomer[key]}</Figure>
      <AppText style={styles.label}>{label}</AppText>
      <Figure isBetter={other.worth[key] > newcomer.worth[key]}>{leaving ? other[key] : ''}</Figure>
    </Row>
  );

  return (
    <SheetCard
      footer={
        <GradientButton
          disable={isLocked}
          gradient={getButtonGradientForSport(sport)}
          height={48}
          loading={form.isBusy}
          onPress={form.goOn}
          text={text}
        />
      }
      onClose={onClose}
      title={`${leaving ? 'Swap at' : 'Add at'} ${getTextForPosition(player.position ?? '')}`}
    >
      <GrabHandle />
      {/* It alone gives way, so that the bid and the button stay above the keyboard. */}
      <DragScrollView contentContainerStyle={styles.card} style={styles.comparison} tabIndex={0}>
        <Row style={styles.top}>
          <Side player={player} sport={sport}>
            <AppText style={[styles.news, { color: theme.mint }]}>Joins your team</AppText>
          </Side>
          <Center style={styles.sign}>
            <Icon color={theme.aqua} name={leaving ? 'swap-horizontal' : 'add'} size={18} />
          </Center>
          <Side player={leaving} sport={sport}>
            <AppText style={[styles.news, { color: theme.salmon }]}>
              {leaving ? 'Leaves your team' : ''}
            </AppText>
          </Side>
        </Row>
        <FixedTextSize>
          <Row style={styles.points}>
            <Figure isBetter={newcomer.worth.points >= other.worth.points} isLarge>
              {newcomer.points}
            </Figure>
            <AppText style={styles.label}>{'points\na game'}</AppText>
            <Figure isBetter={other.worth.points > newcomer.worth.points} isLarge>
              {leaving ? other.points : ''}
            </Figure>
          </Row>
        </FixedTextSize>
        {line('Win rate', 'winRate')}
        {line('K/D/A', 'kda')}
        {line('CS', 'cs')}
        <Row style={styles.line}>
          <MostPlayedChampions
            champions={newcomer.champions}
            sport={sport}
            style={styles.champions}
            width={28}
          />
          <AppText style={styles.label}>Plays</AppText>
          <MostPlayedChampions
            champions={other.champions}
            sport={sport}
            style={styles.champions}
            width={28}
          />
        </Row>
      </DragScrollView>
      <PickupBid form={form} leagueId={leagueId} style={styles.bid} />
      <PickupErrors form={form} />
      {isLocked && leaving && (
        <Row style={styles.locked}>
          <Icon color={theme.yellow} name="lock-closed" size={16} />
          <AppText style={styles.lockedText}>
            {`${getPlayerName(leaving)} has already played this week. He can go when it is over.`}
          </AppText>
        </Row>
      )}
    </SheetCard>
  );
}

/**
 * Takes the place of a missing player, so that useRecord can call the same hooks in the same order
 * whether or not somebody leaves. Its id is the one that the loading condition below excludes.
 */
const NONE: Player = { player_id: '' };

/** How a player does in an average game, as texts and as what they are compared by. */
function useRecord(leagueId: string, sport: string, season: string, player = NONE) {
  const { player_id: playerId } = player;
  const scoring = useLolScoring(leagueId);
  const held = useAppSelector((state) =>
    getAverageStatsOrDefault(state, { sport, playerId, season }),
  );
  const champions = useAppSelector(
    (state) =>
      getChampionsPlayerMapFromScore(state, { sport, season }).seasonPlayerChampionMap[playerId],
  );
  // Loads averages only if the store has no record with a player id yet, and not for NONE, who has
  // nothing to fetch.
  useLoadWhenMissing(
    `averages ${sport} ${playerId} ${season}`,
    (dispatch) => dispatch(getPlayerAverageStats(playerId, sport, season)),
    !held.player_id && playerId !== '',
  );
  // The store may answer with a default. Stats whose sport doesn't match are ignored, which leaves
  // every total at 0 and the texts as dashes.
  const stats = held.sport === sport ? held.stats : {};
  const { gp = 0, win = 0, kill = 0, death = 0, assist = 0, cs = 0 } = stats;
  // Totals become averages here: 3 wins in 4 games give 0.75, later shown as '75%'. The "gp &&"
  // yields 0 without games, where a division would give NaN. K/D/A needs no division by games,
  // since it is a ratio of totals: 30 kills, 50 assists and 20 deaths give 4. Its divisor is at
  // least 1, so a player without deaths gets a finite number.
  const worth = {
    points: gp && calcScore(sport, stats, scoring) / gp,
    winRate: gp && win / gp,
    kda: (kill + assist) / Math.max(1, death),
    cs: gp && cs / gp,
  };
  // Tells "no games" from a real zero: worth is 0 in both cases, but the text is a dash only
  // without games.
  const orDash = (text: string) => (gp ? text : '-');
  return {
    worth,
    points: orDash(worth.points.toFixed(1)),
    winRate: orDash(`${Math.round(100 * worth.winRate)}%`),
    kda: orDash(getKDAFromStats(stats, gp)),
    cs: orDash(worth.cs.toFixed(1)),
    champions,
  };
}

/**
 * Shared by the photo, the dashed circle for nobody and the sign between them, so both sides keep
 * their height. The sign is 32 high and gets a top margin of (56 - 32) / 2 = 12, which centers it
 * on the photos.
 */
const PHOTO_SIZE = 56;

function Side(props: { player?: Player; sport: string; children: ReactNode }) {
  const { player, sport, children } = props;
  const styles = themed.useThemedStyles();
  const { gray400 } = useAppTheme();
  return (
    <View style={styles.side}>
      {player ? (
        <PlayerImage
          playerId={player.player_id}
          sport={sport}
          team={player.team ?? undefined}
          usePhoto
          width={PHOTO_SIZE}
        />
      ) : (
        <Center style={styles.nobody}>
          <Icon color={gray400} name="person" size={24} />
        </Center>
      )}
      <TightText style={styles.name}>{player ? getPlayerName(player) : 'Nobody yet'}</TightText>
      {children}
    </View>
  );
}

/**
 * Large figures are bold either way, because the large style sets the bold font too. For them,
 * only the text color shows which one is better.
 */
function Figure(props: { isBetter: boolean; isLarge?: boolean; children: string }) {
  const styles = themed.useThemedStyles();
  return (
    <AppText
      style={[styles.figure, props.isBetter && styles.better, props.isLarge && styles.large]}
    >
      {props.children}
    </AppText>
  );
}

/**
 * Figures and champions take equal shares on both sides of a label 64 wide, which lines up the
 * columns from row to row. The comparison may shrink but not grow, so it gives up height first and
 * leaves no gap when there is plenty.
 */
const themed = createThemedStyleSheet((theme) => ({
  comparison: { flexGrow: 0, flexShrink: 1 },
  card: {
    marginHorizontal: 16,
    paddingHorizontal: 16,
    paddingTop: 16,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  top: { alignItems: 'flex-start' },
  side: { flex: 1, minWidth: 0, alignItems: 'center' },
  sign: {
    width: 32,
    height: 32,
    marginTop: (PHOTO_SIZE - 32) / 2,
    borderRadius: 16,
    backgroundColor: theme.backgroundDark,
  },
  nobody: {
    width: PHOTO_SIZE,
    height: PHOTO_SIZE,
    borderRadius: PHOTO_SIZE / 2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.gray500,
  },
  name: { ...Fonts.Styles.Body2Bold, marginTop: 6, textAlign: 'center', color: theme.primaryText },
  news: { ...Fonts.Styles.Body3Bold, lineHeight: 17, textAlign: 'center' },
  points: { paddingVertical: 4 },
  line: { minHeight: 36, borderTopWidth: 1, borderColor: theme.gray600 },
  label: { ...Fonts.Styles.Body3, width: 64, textAlign: 'center', color: theme.secondaryText },
  figure: {
    ...Fonts.Styles.Body2,
    flex: 1,
    textAlign: 'center',
    color: theme.secondaryText,
    fontVariant: ['tabular-nums'],
  },
  better: { fontFamily: Fonts.INTER_BOLD, color: theme.primaryText },
  large: { fontFamily: Fonts.INTER_BOLD, fontSize: 30, lineHeight: 38 },
  champions: { flex: 1, justifyContent: 'center', gap: 4, minHeight: 44 },
  bid: { alignSelf: 'stretch', marginHorizontal: 16, marginTop: 12 },
  locked: { gap: 8, marginHorizontal: 16, marginTop: 12 },
  lockedText: { ...Fonts.Styles.Body2, flex: 1, lineHeight: 20, color: theme.yellow },
}));
