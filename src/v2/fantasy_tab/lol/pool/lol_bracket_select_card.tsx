/*
 * Shows one match with its two teams above and a pair of buttons below to pick the winner. The
 * card passes its props and the sport on to the selector, which holds the pick. A press saves the
 * pick first, then tells the caller, and in the last round also writes the team into the entry's
 * metadata as champion. Those later steps depend on the save, so a refused pick neither moves the
 * caller on nor changes the champion.
 */
import { View } from 'react-native';
import { leagueTypeImages } from '@/assets/catalogues/league_types';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { saveTournamentPick, updateRosterMetadata } from '@/state/league';
import { useSavedValue } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { OptionPressable } from '@/ui/options';
import { TeamLogo } from '@/ui/player_image';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { tellRefusal } from '../../brackets/pick_sheet/bracket_select_card_selector';
import { useHasTournamentStarted, useIsOwnEntry } from '../../brackets/use_bracket';
import { useLeagueSport } from '../../hooks';
import { type LolBracketMatch, useClubs } from './use_lol_bracket';

interface LolBracketSelectCardProps {
  leagueId: string;
  rosterId: number;
  /**
   * Its `round`, `gameId` and `pick` are what the selector saves under and starts from, so it has
   * to belong to the entry in `rosterId`.
   */
  match: LolBracketMatch;
  /** A pick has been saved here. */
  onPicked: () => void;
}

/**
 * The round whose winner is the champion. It goes with the metadata key `round_4_winner`, which
 * the standings row reads.
 */
const FINAL_ROUND = 4;

/** Who meets in a match, and whom the entry picks to win it. */
export function LolBracketSelectCard(props: LolBracketSelectCardProps) {
  const { leagueId, match } = props;
  const styles = themed.useThemedStyles();
  const sport = useLeagueSport(leagueId) ?? '';
  // Looked up by team code for the full name. A code without an entry here is shown as it is.
  const clubs = useClubs(leagueId);
  // The text of a club is keyed by its team, so that another team mounts a fresh text and nothing
  // measured for the former name is carried over. The "VS" lies over both sides and lets touches
  // through.
  return (
    <>
      <View style={styles.header}>
        <Picture
          contentFit="cover"
          source={leagueTypeImages.banner_fantasy_lol_dark}
          style={styles.ground}
        />
        <AppText role="heading" style={styles.name}>
          {match.name ?? ''}
        </AppText>
        <Row style={styles.sides}>
          {match.teams.map((team, side) => (
            <View
              key={side === 0 ? 'first' : 'second'}
              style={[styles.side, side === 1 && styles.end]}
            >
              {team ? (
                <TeamLogo sport={sport} style={styles.logo} team={team} useInitials={false} />
              ) : (
                <View style={styles.logo} />
              )}
              <AutoShrinkText
                key={team}
                numberOfLines={2}
                style={[
                  styles.club,
                  side === 1 && styles.right,
                  match.isMissed[side] && styles.missed,
                ]}
                text={team ? (clubs[team]?.name ?? team) : 'TBD'}
              />
            </View>
          ))}
          <View style={styles.middle}>
            <AppText allowFontScaling={false} style={styles.versus}>
              VS
            </AppText>
          </View>
        </Row>
      </View>
      <View style={styles.foot}>
        <LolBracketSelectCardSelector {...props} sport={sport} />
      </View>
    </>
  );
}

function LolBracketSelectCardSelector(props: LolBracketSelectCardProps & { sport: string }) {
  const { leagueId, rosterId, match, onPicked, sport } = props;
  const { gameId, round, teams, winner } = match;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  // Decides only between the hint and the dimmed buttons while a team is open. It does not lock
  // the picks; `isClosed` does.
  const isPostSeason = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season_type === 'post');
  const hasStarted = useHasTournamentStarted(leagueId);
  const isOwn = useIsOwnEntry(leagueId, rosterId);
  // `pick` is what the buttons show, starting from the stored pick. `choose` sends a team to the
  // store for this match, and `pickTeam` waits for its answer.
  const [pick, choose] = useSavedValue(
    match.pick,
    (team) => dispatch(saveTournamentPick(leagueId, rosterId, round, gameId, team)),
    tellRefusal,
  );
  // One open side is enough to make this false, so a match can't be picked with a single team in
  // it.
  const areKnown = teams.every((team) => team);
  // The start of the tournament closes the picks for everybody, and another member's entry is
  // closed at all times.
  const isClosed = hasStarted || !isOwn;

  const pickTeam = async (team: string) => {
    // A falsy answer means that the pick was not saved, and nothing more may follow from it.
    if (!(await choose(team))) return;
    onPicked();
    if (round !== FINAL_ROUND) return;
    // Read from the store after the wait and not from the render, since the metadata may have
    // changed while the pick was being saved.
    const { metadata } = store.getState().league.rostersInLeagueMap[leagueId]?.[rosterId] ?? {};
    // The other keys are spread in so that the update carries them along with the champion. Where
    // the roster or its metadata is absent, the spread adds nothing and the champion stands alone.
    // The card does not wait for this second request.
    dispatch(updateRosterMetadata(leagueId, rosterId, { ...metadata, round_4_winner: team }));
  };

  // The hint appears only where the user can act on it. With AAA against an open side in the post
  // season, the owner sees it before the start; after the start the same match shows two dimmed
  // buttons instead.
  if (!areKnown && isPostSeason && !isClosed) {
    return (
      <View style={styles.earlier}>
        <AppText numberOfLines={1} style={styles.earlierTitle}>
          PICK EARLIER GAMES
        </AppText>
        <AppText style={styles.earlierText}>Pick games in earlier rounds to activate</AppText>
      </View>
    );
  }
  // Closed buttons stay in place at half strength, so that the pick can still be read, with its
  // tick or cross once there is a winner.
  return (
    <Row role="radiogroup" style={[styles.buttons, (isClosed || !areKnown) && styles.closed]}>
      {teams.map((team, side) => {
        // An open side must not count as picked when there is no pick either, as both would be
        // undefined.
        const isPicked = !!team && team === pick;
        // A picked button is filled with the bright accent, on which the primary text colour gives
        // way to the dark one.
        const color = isPicked ? theme.dark : theme.primaryText;
        return (
          <OptionPressable
            accessibilityLabel={`PICK ${team ?? ''}`.trim()}
            disabled={isClosed || !areKnown}
            key={side === 0 ? 'first' : 'second'}
            onPress={() => team && pickTeam(team)}
            selected={isPicked}
            style={[
              styles.button,
              side === 0 ? styles.leftHalf : styles.rightHalf,
              isPicked && styles.picked,
            ]}
          >
            {isPicked && !!winner && (
              <Icon color={color} name={winner === team ? 'checkmark' : 'close'} size={18} />
            )}
            <AppText color={color} style={styles.word}>
              PICK
            </AppText>
            {!!team && (
              <TeamLogo sport={sport} style={styles.small} team={team} useInitials={false} />
            )}
          </OptionPressable>
        );
      })}
    </Row>
  );
}

/**
 * Border of both buttons and ground of the picked one, so the picked half has no visible edge of
 * its own.
 */
const ACCENT = '#01BAFF';
const FILL = '#2C4C65';
/**
 * The ground of the hint, also handed to `toLegible` with the text colour, so that the text is
 * fitted to the same ground it stands on.
 */
const DISABLED = '#A6B1BF';

/**
 * The halves form one pill: a radius of 24 is half the height of 48, and the right half moves 1 to
 * the left so that the two borders overlap in a single line.
 */
const themed = createThemedStyleSheet((theme) => ({
  header: { flex: 1, paddingTop: 10, backgroundColor: theme.backgroundCard },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', opacity: 0.25 },
  name: { ...Fonts.Styles.Menu, textAlign: 'center', color: theme.secondaryText },
  sides: { flex: 1, paddingHorizontal: 20 },
  side: { flex: 1, minWidth: 0, gap: 10, paddingRight: 24 },
  end: { alignItems: 'flex-end', paddingRight: 0, paddingLeft: 24 },
  right: { textAlign: 'right' },
  logo: { width: 50, height: 50 },
  club: { ...Fonts.Styles.Title, lineHeight: 24, color: theme.primaryText },
  missed: { color: theme.secondaryText, textDecorationLine: 'line-through' },
  middle: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  versus: {
    fontFamily: Fonts.DRUK_SUPERITALIC,
    fontSize: 28,
    lineHeight: 34,
    color: theme.secondaryText,
  },
  foot: { height: 88, justifyContent: 'center', paddingHorizontal: 16 },
  buttons: { alignItems: 'stretch' },
  closed: { opacity: 0.5 },
  button: {
    flex: 1,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderColor: ACCENT,
    backgroundColor: FILL,
  },
  leftHalf: { borderTopLeftRadius: 24, borderBottomLeftRadius: 24 },
  rightHalf: { marginLeft: -1, borderTopRightRadius: 24, borderBottomRightRadius: 24 },
  picked: { backgroundColor: ACCENT },
  word: Fonts.Styles.ButtonLarge,
  small: { width: 28, height: 28 },
  earlier: {
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 28,
    backgroundColor: DISABLED,
  },
  earlierTitle: { ...Fonts.Styles.ButtonLarge, color: toLegible('#4A5870', DISABLED) },
  earlierText: {
    ...Fonts.Styles.Body3,
    lineHeight: 16,
    textAlign: 'center',
    color: toLegible('#4A5870', DISABLED),
  },
}));
