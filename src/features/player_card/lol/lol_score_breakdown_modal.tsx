/*
 * Breaks a player's week in a league down into games and adds their adjusted points up to a total.
 * The league gives the sport, the sport and the id give the player, and the player gives the team,
 * so the requests for missing data wait for each other in that order. The games and their points
 * come from one selector, while the card from his side of the matchup serves only to explain why a
 * game's points differ. The help on scoring opens over the same sheet and is held in local state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { type RootState, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { getWeeklyAdjustedScores } from '@/state/league';
import { getPlayer } from '@/state/player';
import { getLolSide, type LolCard } from '@/state/score';
import { getTeams } from '@/state/team';
import { IconButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { EmptyView, LoadingView, RetryNotice } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { round, sumBy } from '@/utils/numbers';
import { useLeagueSport } from '@/v2/fantasy_tab/hooks';
import { findBonus } from '@/v2/fantasy_tab/lol/matchup/side_look';
import { useLeagueWeek } from '@/v2/fantasy_tab/matchups/weeks/use_league_week';
import { LolGameScoreGrid } from './lol_game_score_grid';
import { LolPlayerCardHeaderBar } from './lol_player_card_header_bar';
import { LolScoringHelp } from './lol_scoring_help';

export interface LolScoreBreakdownParams {
  leagueId: string;
  week: number;
  playerId: string;
  /** The team that he starts for. */
  rosterId: number | undefined;
}

const texts = KEYS.scoreBreakdown;

/** Why a game's points are others than its statistics say. */
function explain(card: LolCard, gameId: string | null | undefined) {
  // The order of the answers matters. A game that isn't in the card's matches gets no note; one
  // that doesn't count says so, and its bonus is then not even looked up; only a counted game can
  // show a pick or ban.
  const scoring = KEYS.league.lol.scoring;
  const { matches, counted } = card;
  // The id of the game alone isn't enough, since counted is keyed by match and then by game. If
  // counted holds g1 as true and g2 as false under match m1, g2 gets the note about the best two
  // games and g1 goes on to the bonus.
  const match = matches.find(({ games }) => games.some(({ game_id }) => game_id === gameId));
  const game = match?.games.find(({ game_id }) => game_id === gameId);
  if (!match || !game) return undefined;
  if (!counted[match.game_id]?.[game.game_id]) return 'Not among the best two games';
  const bonus = findBonus(game, card, undefined);
  return bonus && localize(bonus.isPicked ? scoring.pickBonus : scoring.banPenalty);
}

function findCard(
  state: RootState,
  { leagueId, week, playerId, rosterId }: LolScoreBreakdownParams,
) {
  // A card can be without a player, hence the careful comparison. The result is undefined if he
  // isn't among the cards of this roster's side, and the games are then listed without notes.
  const side = getLolSide(state, leagueId, week, rosterId);
  return Object.values(side.cards).find(({ player }) => player?.player_id === playerId);
}

/** A League of Legends player's week in a league, game by game. It adds up to the points of his card. */
export function LolScoreBreakdownModal(props: LolScoreBreakdownParams & { onClose: () => void }) {
  const { leagueId, week, playerId, rosterId, onClose } = props;
  const styles = themed.useThemedStyles();
  const { secondaryText, primaryText } = useAppTheme();
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  // Blank until the league's sport is known. The request for the player below checks for that, so
  // none goes out without a sport.
  const sport = useLeagueSport(leagueId) ?? '';
  const { status, reload } = useLeagueWeek(leagueId, week);
  // Returns a new object each time, so it needs the shallow comparison; by reference, each change
  // in the store would render the sheet again. The player is sought under his sport first and in
  // the general map after that.
  const { player, teamName } = useAppSelectorShallowEqual((state) => {
    const found =
      state.player.playerInfoMap[sport]?.[playerId] ?? state.player.playersMap[playerId];
    return { player: found, teamName: state.team.teamsMap[sport]?.[found?.team ?? '']?.name };
  });
  const { loading } = useLoadWhenMissing(
    `player ${sport} ${playerId}`,
    (dispatch) => dispatch(getPlayer(sport, playerId)),
    !player && !!sport,
  );
  // Needs the player's team, so it can't start before he is there, and it asks for nothing if he
  // has no team. Nothing waits for it: the sheet opens without the team's name, which is filled in
  // later.
  useLoadWhenMissing(
    `teams ${sport}`,
    (dispatch) => dispatch(getTeams(sport)),
    !teamName && !!player?.team,
  );
  const card = useAppSelector((state) => findCard(state, props));
  const games = useAppSelector((state) =>
    getWeeklyAdjustedScores(state, { leagueId, week, playerId, rosterId }),
  );
  // Rounded once, after adding, to remove what floating point leaves behind: 0.1 + 0.2 gives
  // 0.30000000000000004 and is shown as 0.3. A game without adjusted points adds 0.
  const total = round(
    sumBy(games, ({ stats }) => stats.adjustedPts ?? 0),
    2,
  );
  // A missing player holds back the whole sheet while he loads, but a loading week does so only as
  // long as there are no games. A reload therefore doesn't take away what is already shown.
  if (loading || (status === 'loading' && games.length === 0)) {
    return (
      <SheetCard>
        <View style={styles.loading}>
          <LoadingView />
        </View>
      </SheetCard>
    );
  }

  // After a failure the notice stands above the games that are held, and the text for an empty
  // week is left out, as a missing game may then just not have been loaded.
  return (
    <SheetCard style={isHelpOpen && styles.tall}>
      {player && (
        <View style={styles.who}>
          <LolPlayerCardHeaderBar player={player} sport={sport} teamName={teamName} />
        </View>
      )}
      <Row style={styles.head}>
        <AppText numberOfLines={1} role="heading" style={styles.title}>
          {localize(texts.header, { week })}
        </AppText>
        <IconButton
          color={secondaryText}
          label="What counts"
          name="information-circle-outline"
          onPress={() => setIsHelpOpen(true)}
          size={20}
        />
        <View accessible style={styles.total}>
          <AppText style={styles.label}>{localize(texts.totalPoints)}</AppText>
          <AppText style={styles.points}>{total}</AppText>
        </View>
      </Row>
      {status === 'failed' && (
        <RetryNotice onPress={reload} text="Not everything could be loaded." />
      )}
      {games.length === 0 && status !== 'failed' && (
        <View style={styles.empty}>
          <EmptyView icon="game-controller-outline" title={localize(texts.noMatches)} />
        </View>
      )}
      {games.length > 0 && (
        <DragScrollView style={{ maxHeight: MOST_HEIGHT }} tabIndex={0}>
          <View style={styles.games}>
            {games.map((game) => (
              <View key={game.game_id} style={styles.game}>
                <LolGameScoreGrid
                  effect={card && explain(card, game.game_id)}
                  gameStats={game}
                  leagueId={leagueId}
                  showBanner
                />
              </View>
            ))}
          </View>
        </DragScrollView>
      )}
      <View style={styles.foot}>
        <IconButton
          color={primaryText}
          label={localize(KEYS.common.Close)}
          name="close-circle-outline"
          onPress={onClose}
          size={40}
        />
      </View>
      {isHelpOpen && (
        <LolScoringHelp
          leagueId={leagueId}
          onClose={() => setIsHelpOpen(false)}
          position={player?.position}
          sport={sport}
        />
      )}
    </SheetCard>
  );
}

/**
 * Only the games scroll beyond this height. The total above and the button for closing below are
 * outside the scrolling part and stay in reach however many games there are.
 */
const MOST_HEIGHT = 400;

const themed = createThemedStyleSheet((theme) => ({
  loading: { height: 240 },
  // The list of what counts lies over the sheet.
  tall: { minHeight: 430 },
  who: { backgroundColor: theme.backgroundCard },
  head: { minHeight: 60, paddingLeft: 16, paddingRight: 16 },
  title: { ...Fonts.Styles.Subhead, flexShrink: 1, color: theme.primaryText },
  total: { marginLeft: 'auto', alignItems: 'flex-end' },
  label: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  points: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 20,
    lineHeight: 26,
    color: theme.primaryText,
    fontVariant: ['tabular-nums'],
  },
  empty: { height: 200 },
  games: { gap: 12, paddingHorizontal: 16 },
  game: { paddingTop: 4, borderRadius: 12, backgroundColor: theme.backgroundCard },
  foot: { alignItems: 'center', paddingVertical: 8 },
}));
