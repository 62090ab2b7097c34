/*
 * Draws one roster spot: the badge of its position, then either the drafted player with his pick
 * or the word Empty. Under a filled spot, a second line names the player's substitutes, whose ids
 * come from a hook and whose details come from the store. The caller decides who fills the spot
 * and hands over player and pick together, so neither shows without the other.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { DraftPick, PickPlace } from '@/rules/draft';
import { getPlayerName } from '@/rules/players';
import type { Player } from '@/state/player';
import { Icon } from '@/ui/icons';
import { Center, Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { RosterSlotBadge } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { DraftPlayerLine } from '../panel';
import { useSubstitutes } from '../players/draft_player_row';
import { useRoom } from '../room';

interface RosterSlotRowProps {
  slotPosition: string;
  /** Who fills it, and the pick that brought him. */
  filled?: { player: Player; pick: DraftPick & PickPlace };
}

/** One of a team's roster spots. */
export function RosterSlotRow({ slotPosition, filled }: RosterSlotRowProps) {
  const styles = themed.useThemedStyles();
  // The pick reads as round, dot, place in the round, without padding: round 3, place 7 gives 3.7,
  // and place 10 gives 3.10. An empty spot doesn't mount Substitutes, so its hooks and store
  // lookups don't run there.
  return (
    <View>
      <Row style={styles.row}>
        <RosterSlotBadge isFullName slotPosition={slotPosition} />
        {filled ? (
          <>
            <DraftPlayerLine isFullName photoWidth={32} player={filled.player} />
            <Center style={styles.pick}>
              <AppText style={styles.number}>
                {`${filled.pick.pickRound}.${filled.pick.pickInRound}`}
              </AppText>
              <AppText style={styles.word}>pick</AppText>
            </Center>
          </>
        ) : (
          <AppText style={styles.empty}>Empty</AppText>
        )}
      </Row>
      {filled && <Substitutes player={filled.player} />}
    </View>
  );
}

function Substitutes({ player }: { player: Player }) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const { sport } = useRoom();
  const ids = useSubstitutes({ player_id: player.player_id, team: player.team, player });
  const known = useAppSelector((state) => state.player.playerInfoMap[sport]);
  // An id whose player is not in the store is dropped, as is every id while the sport has no map.
  // The commas below count what is left: of three ids with one unknown, two names remain and only
  // the first gets a comma.
  const substitutes = ids.flatMap((id) => known?.[id] ?? []);
  // Stands after all the hooks, which must run in the same order on every render. Without it, a
  // player with no substitutes would still get the icon and a blank line of 30.
  if (substitutes.length === 0) return null;
  return (
    <Row style={styles.substitutes}>
      <Icon color={secondaryText} name="return-down-forward" size={16} />
      {substitutes.map((each, index) => (
        <Row key={each.player_id} style={styles.substitute}>
          <PlayerImage playerId={each.player_id} sport={sport} usePhoto width={26} />
          <AppText style={styles.word}>
            {getPlayerName(each) + (index < substitutes.length - 1 ? ',' : '')}
          </AppText>
        </Row>
      ))}
    </Row>
  );
}

/**
 * The pick's radius is half its height of 48, so it is a circle at its least width and a pill once
 * a longer number widens it.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { height: 58, gap: 12, paddingHorizontal: 16 },
  pick: {
    minWidth: 48,
    height: 48,
    paddingHorizontal: 6,
    borderRadius: 24,
    backgroundColor: theme.backgroundCard,
  },
  number: { ...Fonts.Styles.Body3Bold, fontVariant: ['tabular-nums'], color: theme.primaryText },
  word: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 10, color: theme.secondaryText },
  empty: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  substitutes: { height: 30, gap: 8, paddingLeft: 72 },
  substitute: { gap: 4 },
}));
