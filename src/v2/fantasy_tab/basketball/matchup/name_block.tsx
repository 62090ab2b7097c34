/*
 * Draws the head of one half of a matchup row: picture, short name, nickname, and a line of role,
 * injury, news and trend marks, all inside one touchable that opens the player card. A slot
 * without a player gets a plain placeholder of the same height instead. Both take their direction
 * from the shared side styles and add a margin towards the middle from the styles below, so that
 * the two halves mirror each other around the slot's badge.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { NbaOnCourtIndicator } from '@/features/players/marks/nba_on_court_indicator';
import { TrendArrow } from '@/features/players/marks/trend_arrow';
import { PlayerRecentNewsIndicator } from '@/features/players/news/player_recent_news_indicator';
import { RoleText } from '@/features/players/rows/role_text';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { getPlayerPositionFullText, getShortName } from '@/rules/players';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PlayerNicknameText } from '../../rosters/player_nickname_text';
import { PlayerPicture } from '../../rosters/player_picture';
import { SPORT } from '../use_player_games';
import { type MatchupSide, useSideStyles } from './side';

/**
 * The picture's width and the placeholder icon's size, so that names start at the same distance
 * from the edge in filled and empty slots.
 */
const PICTURE = 32;
/** The slot's badge stands between the two names, and reaches so far into each half. */
const BADGE_ROOM = 18;

interface NameBlockProps extends MatchupSide {
  /**
   * Set from outside, not measured: the starter card hands the same number to both halves and to
   * the badge between them, which keeps all three level.
   */
  height: number;
  /** The game that counts. */
  gameId?: string;
}

/** Who he is; it opens his card. */
export function NameBlock({ player, leagueId, rosterId, flip, height, gameId }: NameBlockProps) {
  const { player_id: playerId, team, injury_status: playerInjuryStatus } = player;
  // The line style is a row on the left and a reversed row on the right, so one order of children
  // puts the picture at the outer edge in both halves.
  const side = useSideStyles(flip);
  const styles = themed.useThemedStyles();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // Spread into the card call and the marks, so they all ask about the same player and sport.
  const who = { playerId, sport: SPORT };
  const positions = getPlayerPositionFullText(player.position, player.fantasy_positions);
  // The margin of 18 lies on the right for the left half and on the left for the right half, which
  // is where the badge reaches in. Without a gameId there is no on-court mark, and a player
  // without a team is shown as FA.
  return (
    <Touchable
      onPress={() => openPlayerCard({ ...who, team, leagueId, playerInjuryStatus })}
      style={[side.line, flip ? styles.left : styles.right, { height }]}
    >
      <PlayerPicture player={player} sport={SPORT} width={PICTURE} />
      <View style={side.texts}>
        <View style={[side.line, styles.fitting]}>
          <TightText screenShrink={1} style={styles.name}>
            {getShortName(player)}
          </TightText>
          {gameId && <NbaOnCourtIndicator {...who} gameId={gameId} />}
        </View>
        <PlayerNicknameText leagueId={leagueId} playerId={playerId} rosterId={rosterId} />
        <View style={[side.line, styles.fitting, styles.tight]}>
          <RoleText
            isAtEnd={!flip}
            isTight
            positions={positions}
            screenShrink={1}
            separator="-"
            style={side.detail}
            team={team ?? 'FA'}
          />
          <InjuryStatusBadge
            injuryStatus={playerInjuryStatus}
            minMode={isSmallScreen}
            playerStatus={player.status}
          />
          <PlayerRecentNewsIndicator {...who} style={styles.news} />
          <TrendArrow {...who} />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * Needs no player, and so can't be pressed.
 */
export function EmptyNameBlock({ flip, height }: Pick<NameBlockProps, 'flip' | 'height'>) {
  const side = useSideStyles(flip);
  const styles = themed.useThemedStyles();
  const { gray500, secondaryText } = useAppTheme();
  return (
    <View style={[side.line, flip ? styles.left : styles.right, { height }]}>
      <Icon color={gray500} name="person-circle" size={PICTURE} />
      <AppText color={secondaryText} style={styles.name}>
        {localize(KEYS.common.Empty)}
      </AppText>
    </View>
  );
}

/**
 * The gaps in left, right and tight come later in the style arrays than the side's own gap of 4,
 * and so replace it with 8 or 3. The name may shrink inside a line capped at the full width, so a
 * long name gives way before it pushes the marks out.
 */
const themed = createThemedStyleSheet((theme) => ({
  left: { columnGap: 8, marginRight: BADGE_ROOM },
  right: { columnGap: 8, marginLeft: BADGE_ROOM },
  fitting: { maxWidth: '100%' },
  tight: { columnGap: 3 },
  name: {
    ...Fonts.Styles.Body3Bold,
    flexShrink: 1,
    fontSize: 13,
    lineHeight: 17,
    color: theme.primaryText,
  },
  news: { marginHorizontal: 0 },
}));
