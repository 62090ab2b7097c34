/*
 * Draws a player's block of a list entry: the name with a news mark, the role line with injury,
 * waiver state and owner, and his team's game. The entry is first flattened by `readPlayer`, and
 * all that is drawn about the player comes from that merged record. `minMode` shortens the name
 * and gives the owner a line of his own, while a small screen shortens the name alone.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { GameScheduleScoreByWeek } from '@/features/scores/game_lines/game_schedule_score_by_week';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { getPlayerName, getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { PlayerRecentNewsIndicator } from '../news/player_recent_news_indicator';
import { PlayerRoleLine } from './player_role_line';

/** A player, or a list's entry that holds him. */
type Entry = Player & { player?: Partial<Player> | null };

/** What the entry says itself wins over the record that it holds. */
function readPlayer(entry: Entry): Player {
  // Without a nested record the entry is itself the player and is returned as the same object,
  // nulls included.
  if (!entry.player) return entry;
  // Null and undefined are dropped so that they can't blank a field of the nested record: `{ team:
  // null, player: { team: 'BOS' } }` gives 'BOS'. Zero, false and an empty string stay and do win.
  const said = Object.entries(entry).filter(([, value]) => value != null);
  // The later spread wins, so the order matters. The result is a new object on each call and still
  // carries the entry's `player` field.
  return { ...entry.player, ...Object.fromEntries(said) } as Player;
}

interface PlayerRowInfoProps {
  player: Entry;
  playerOwner?: { display_name?: string | null };
  /** "FA", or when his waivers clear. */
  waiverStatusText?: string;
  minMode?: boolean;
  /** With a week, his team's game is shown. */
  week?: number | null;
  season?: string | number;
}

/** Who a player is, in a list: name, role, owner and game. */
export function PlayerRowInfo(props: PlayerRowInfoProps) {
  const { playerOwner, waiverStatusText, minMode, week } = props;
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const player = readPlayer(props.player);
  // Settled before the selectors below, since the sport chooses which calendar the season is read
  // from.
  const { sport = 'nfl' } = player;
  const isShort = useAppSelector(({ device }) => minMode || device.isSmallScreen);
  const season = useAppSelector(({ sportInfo }) => props.season ?? sportInfo[sport]?.season);
  // Built once and placed in one of two spots below: within the role line, or under it in
  // `minMode`. Without `playerOwner` neither spot draws anything.
  const owner = playerOwner && (
    <>
      <Icon color={theme.aqua} name="arrow-forward" size={12} />
      <AppText mayEnd numberOfLines={1} style={styles.owner}>
        {playerOwner.display_name}
      </AppText>
    </>
  );

  // The waiver text is compared literally: 'FA' is mint, any other text yellow. `!!week` matters
  // for week 0, which would otherwise be rendered as a bare number outside a text element, and
  // React Native refuses that.
  return (
    <View style={styles.info}>
      <View style={styles.line}>
        <AppText ellipsizeMode="clip" numberOfLines={1} style={styles.name}>
          {isShort ? getShortName(player) : getPlayerName(player)}
        </AppText>
        <PlayerRecentNewsIndicator playerId={player.player_id} sport={sport} />
      </View>
      <PlayerRoleLine hasDot={sport === 'nfl'} player={player} sport={sport}>
        <InjuryStatusBadge
          injuryStatus={player.injury_status}
          minMode={minMode}
          playerStatus={player.status}
        />
        {!!waiverStatusText && (
          <AppText
            color={waiverStatusText === 'FA' ? theme.mint : theme.yellow}
            numberOfLines={1}
            style={styles.waivers}
          >
            {waiverStatusText}
          </AppText>
        )}
        {!minMode && owner}
      </PlayerRoleLine>
      {/* A table's narrow block would leave one letter of the name beside the role. */}
      {minMode && owner && <View style={styles.ownerLine}>{owner}</View>}
      {!!week && (
        <GameScheduleScoreByWeek
          numberOfLines={1}
          position={player.position}
          season={String(season)}
          seasonType="regular"
          sport={sport}
          team={player.team}
          week={week}
        />
      )}
    </View>
  );
}

/**
 * `minWidth: 0` beside `flexShrink` lets the block become narrower than its text, which browsers
 * don't allow by default.
 */
const themed = createThemedStyleSheet((theme) => ({
  info: { flexShrink: 1, minWidth: 0, justifyContent: 'center', overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, lineHeight: 20, color: theme.primaryText },
  waivers: { fontFamily: Fonts.INTER_BOLD, fontSize: 11 },
  ownerLine: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  owner: {
    ...Fonts.Styles.Caption1,
    flexShrink: 1,
    marginRight: 6,
    color: toLegible('#949494', theme.backgroundCard),
  },
}));
