import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { getDayLabel, getDayNumber, getSideTeam, readGameStart } from '@/rules/games';
import { getShortName } from '@/rules/players';
import { getTeamColors } from '@/rules/teams/team_colors';
import type { Game } from '@/state/score';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText, Fitting, useTextScale } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { useAreCardsNarrow } from '../use_are_cards_narrow';

type Named = Parameters<typeof getShortName>[0] & {
  team?: string | null;
  position?: string | null;
};

interface PicksPlayerCardHeaderProps {
  playerId: string;
  sport: string;
  /** His record, or until it is there what the lines say of him. */
  player?: Named;
  gameId?: string;
  /** The kind of line that is shown, and with which his own card opens. */
  wagerType?: string;
  flip?: boolean;
}

const HEADER_HEIGHT = 48;
const LINE_HEIGHT = 16;

/** Two lines, at the size that the user has chosen. */
export const useHeaderHeight = () => HEADER_HEIGHT * useTextScale();

/** "QB @ OAK 4:25 PM": today the hour, else the day. */
function describeMatch(position = '', team?: string, game?: Game): string {
  if (!game) return [position, team].filter(Boolean).join(' ');
  const isHome = getSideTeam(game, 'home') === team;
  const rival = getSideTeam(game, isHome ? 'away' : 'home') ?? 'TBD';
  const { startsAt: start = 0, isStartsAtTbd } = readGameStart(game);
  const day = getDayLabel(start, { isShort: true });
  const time = isStartsAtTbd ? 'TBD' : dayjs(start).format('h:mm A');
  const hour = game.status === 'in_game' ? 'LIVE' : time;
  const when = getDayNumber(start) === 1 ? hour : day;
  return [position, isHome ? 'vs' : '@', rival, start ? when : ''].filter(Boolean).join(' ');
}

const CORNER = { x: 0, y: 0 };
/** Nearly straight down, so that the colour is gone before the strip begins. */
const OPPOSITE = { x: 0.1, y: 1 };
const RIGHT_CORNER = { x: 1, y: 0 };
const RIGHT_OPPOSITE = { x: 0.9, y: 1 };

/** Who the lines of a card are about, in the colour of his team. */
export const PicksPlayerCardHeader = memo(function PicksPlayerCardHeader({
  playerId,
  sport,
  player,
  gameId,
  wagerType,
  flip,
}: PicksPlayerCardHeaderProps) {
  const styles = themed.useThemedStyles();
  const height = useHeaderHeight();
  const game = useAppSelector(({ dfs }) => dfs.scoresForDfs[sport]?.[gameId ?? '']);
  const team = player?.team ?? undefined;
  const color = useAppSelector((state) => getTeamColors(state, sport, team, '2e3757').teamColor1);
  const isNarrow = useAreCardsNarrow();
  const position = player?.position ?? undefined;
  const writeMatch = (shownPosition?: string) => (
    <AppText numberOfLines={1} screenShrink={2} style={styles.match}>
      {describeMatch(shownPosition, team, game)}
    </AppText>
  );
  return (
    <Touchable
      onPress={() =>
        openPlayerCard({
          playerId,
          sport,
          team,
          gameId,
          wagerType,
          isPicks: true,
          usePicksPlayerCard: true,
        })
      }
      style={[styles.header, { height }, flip && styles.flipped]}
    >
      <LinearGradient
        colors={[`${color}b0`, `${color}00`]}
        end={flip ? RIGHT_OPPOSITE : OPPOSITE}
        start={flip ? RIGHT_CORNER : CORNER}
        style={styles.gradient}
      />
      <PlayerImage
        backgroundColor="#e3e6ea"
        playerId={playerId}
        sport={sport}
        team={team}
        teamLogoWidth={30}
        usePhoto
        width={36}
      />
      <View style={[styles.texts, flip && styles.flippedTexts]}>
        <AppText numberOfLines={1} screenShrink={2} style={styles.name}>
          {player ? getShortName(player) : ''}
        </AppText>
        {isNarrow ? (
          <Row style={styles.fitted}>
            <Fitting isAtEnd={flip} lineHeight={LINE_HEIGHT} shorter={writeMatch()}>
              {writeMatch(position)}
            </Fitting>
          </Row>
        ) : (
          writeMatch(position)
        )}
      </View>
    </Touchable>
  );
});

const themed = createThemedStyleSheet((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingTop: 4,
    paddingHorizontal: 10,
  },
  flipped: { flexDirection: 'row-reverse' },
  gradient: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  // "WR vs WAS 12:00 PM" needs nearly all the room up to the card's edge.
  texts: { flex: 1, marginRight: -6 },
  flippedTexts: { alignItems: 'flex-end', marginLeft: -6, marginRight: 0 },
  // At the right edge it would be as wide as its text.
  fitted: { maxWidth: '100%' },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 18, color: theme.primaryText },
  match: { ...Fonts.Styles.Body3, lineHeight: LINE_HEIGHT, color: theme.gray200 },
}));
