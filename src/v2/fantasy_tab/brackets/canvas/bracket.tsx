import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import {
  CHAMPIONSHIP_ID,
  judgePick,
  LEFT_SEMIFINAL_ID,
  RIGHT_SEMIFINAL_ID,
} from '@/rules/brackets';
import { Icon } from '@/ui/icons';
import { Svg } from '@/ui/svg';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { BracketLines } from '../drawing/bracket_lines';
import { BracketMatchup } from '../drawing/bracket_matchup';
import { ChampionshipBox } from '../drawing/championship_box';
import { type Elbow, layoutBracket } from '../drawing/layout';
import { getSchoolColor, useBracket, useOpenRounds, useSchools } from '../use_bracket';
import { CANVAS } from './sizes';

interface BracketProps {
  leagueId: string;
  rosterId: number;
  onOpenGame: (gameId: string) => void;
  viewOnly: boolean;
}

const NEUTRAL = '#61718f';

/** The whole tournament with an entry's picks: four regions in the corners, the last games between them. */
export function Bracket({ leagueId, rosterId, onOpenGame, viewOnly }: BracketProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { tournament, picks, season } = useBracket(leagueId, rosterId);
  const schools = useSchools();
  const { last: lastOpenRound } = useOpenRounds(leagueId);
  const counts = useAppSelector(({ league }) => league.tournamentPicksCount[season]);
  const tiebreaker = useAppSelector(
    ({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId]?.settings?.tiebreaker,
  );

  const { games, elbows, regions } = layoutBracket(CANVAS, tournament.regionMap);
  const resultOf = (gameId: string) => {
    const pick = picks[gameId];
    return pick && judgePick(gameId, pick, tournament);
  };
  const schoolOf = (team: string | undefined) => {
    const school = schools[team ?? ''];
    return { name: school?.metadata?.school, color: getSchoolColor(school) };
  };
  const openGame = (gameId: string) => () => onOpenGame(gameId);

  return (
    <FixedTextSize>
      <View style={{ width: CANVAS.width, height: CANVAS.height }}>
        {regions.map(({ position, name, ...place }) => (
          <View key={position} style={[styles.region, place]}>
            <AppText style={styles.title}>{name.toUpperCase()}</AppText>
          </View>
        ))}
        <View style={styles.middle}>
          <AppText style={styles.title}>Championship</AppText>
          <AppText style={styles.day}>April 3</AppText>
        </View>
        <View style={StyleSheet.absoluteFill}>
          <Svg
            height={CANVAS.height}
            viewBox={`0 0 ${CANVAS.width} ${CANVAS.height}`}
            width={CANVAS.width}
          >
            <BracketLines
              color={NEUTRAL}
              elbows={elbows}
              hasScored={(gameId) => resultOf(gameId) === 'right'}
              scoredColor={theme.primaryText}
              thickness={2}
            />
          </Svg>
        </View>
        {games.map(({ game, isMirrored: _, ...place }) => {
          const { gameId, round } = game;
          if (gameId === CHAMPIONSHIP_ID) {
            return (
              <ChampionshipBox
                game={game}
                key={gameId}
                onPress={openGame(gameId)}
                picks={picks}
                place={place}
                schoolOf={schoolOf}
                tiebreaker={tiebreaker}
                tournament={tournament}
              />
            );
          }
          return (
            <BracketMatchup
              counts={counts?.[round - 1]}
              game={game}
              isClosed={round > lastOpenRound}
              key={gameId}
              nameOf={(team) => schoolOf(team).name}
              onPress={viewOnly ? undefined : openGame(gameId)}
              picks={picks}
              place={place}
              tournament={tournament}
            />
          );
        })}
        {games.map(({ game: { gameId }, left, top, width }) =>
          SEMIFINALS.includes(gameId) ? (
            <View
              key={gameId}
              style={[styles.semifinal, { left, top: top - SEMIFINAL_TITLE, width }]}
            >
              <AppText style={styles.round}>FINAL FOUR</AppText>
              <AppText style={styles.day}>April 1</AppText>
            </View>
          ) : null,
        )}
        {elbows.map((elbow) => (
          <PickMark key={elbow.gameId} {...elbow} result={resultOf(elbow.gameId)} />
        ))}
      </View>
    </FixedTextSize>
  );
}

const SEMIFINAL_TITLE = 38;
const SEMIFINALS = [LEFT_SEMIFINAL_ID, RIGHT_SEMIFINAL_ID];

/** Right and failed picks are marked where the line leaves the game. */
function PickMark({ x, y, isMirrored, result }: Elbow & { result: string | undefined }) {
  const theme = useAppTheme();
  if (!result || result === 'open') return null;
  const isRight = result === 'right';
  const size = isRight ? 12 : 14;
  const left = isMirrored ? x - size - 1 : x + 1;
  return (
    <View style={{ position: 'absolute', left, top: y - size - 3 }}>
      <Icon
        color={isRight ? theme.green : theme.salmon}
        name={isRight ? 'checkmark-circle' : 'close-circle'}
        size={size}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  region: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  title: { ...Fonts.Styles.H1, lineHeight: 40, color: theme.gray400 },
  middle: { position: 'absolute', left: 505, top: 356, width: 500, alignItems: 'center' },
  // It hides the line that runs down to the game.
  semifinal: {
    position: 'absolute',
    alignItems: 'center',
    height: SEMIFINAL_TITLE,
    backgroundColor: theme.backgroundDark,
  },
  round: { ...Fonts.Styles.Menu, color: theme.primaryText },
  day: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
