/*
 * Draws a league's trade block as a horizontal row of players, or a short message when nothing is
 * listed. The list reads the marked entries from the store and hands one to each item. An item
 * then takes the roster id out of its mark and uses it twice: to find the manager, and to look the
 * player up in that manager's own roster. The list fetches nothing itself, so it shows what the
 * store already holds.
 */
import { ScrollView, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { useAppSelector } from '@/core/store';
import { getShortName } from '@/rules/players';
import { getAllTradeBlockPlayers, type LeaguePlayerStatus } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { NavigationGestureView } from '@/ui/drag';
import { Picture } from '@/ui/images';
import { Center } from '@/ui/layout';
import { createThemedStyleSheet } from '@/ui/theme';
import { ManagerAvatar, useManager } from '../manager';
import { PlayerDisc, showPlayer } from '../trade_player';
import { TradeText } from '../trade_text';

/** The players whom their managers would trade, in a row. Whoever shows it loads the league's marks. */
export function TradeBlockList({
  leagueId,
  showTitle = true,
}: {
  leagueId: string;
  showTitle?: boolean;
}) {
  const styles = themed.useThemedStyles();
  const items = useAppSelector((state) => getAllTradeBlockPlayers(state, leagueId));
  const isSmall = useAppSelector(({ device }) => device.isSmallScreen);
  // The title is independent of the list and can stand above either branch. With the keyboard up,
  // "handled" lets a tap reach a player instead of being spent on closing the keyboard.
  return (
    <View style={styles.strip}>
      {showTitle && (
        <TradeText isQuiet look="heading" role="heading" style={styles.title}>
          ON THE BLOCK
        </TradeText>
      )}
      {items.length === 0 ? (
        <Center style={styles.strip}>
          <Picture size={isSmall ? 60 : 80} source={AppImages.trade_circle2} />
          <TradeText isQuiet look="body">
            No players on the block yet...
          </TradeText>
        </Center>
      ) : (
        <NavigationGestureView allowed={[]}>
          <ScrollView
            contentContainerStyle={styles.items}
            horizontal
            keyboardShouldPersistTaps="handled"
            showsHorizontalScrollIndicator={false}
          >
            {items.map((item) => (
              <TradeBlockPlayerItem
                item={item}
                key={item.player_id}
                leagueId={leagueId}
                width={56}
              />
            ))}
          </ScrollView>
        </NavigationGestureView>
      )}
    </View>
  );
}

interface TradeBlockPlayerItemProps {
  leagueId: string;
  width: number;
  item: LeaguePlayerStatus;
}

/** Nothing for a pick, or for a player who has left the team that listed him. */
function TradeBlockPlayerItem({ leagueId, width, item }: TradeBlockPlayerItemProps) {
  const styles = themed.useThemedStyles();
  // The mark stores the id of the roster that listed the player; 0 stands in when there is no
  // mark, which keeps the lookups below on a number.
  const rosterId = item.settings?.otb ?? 0;
  const { owner } = useManager(leagueId, rosterId);
  // Searches just the roster that set the mark. If roster 3 listed a player who now plays for
  // roster 5, roster 3's map no longer has him and the result is undefined.
  const player = useAppSelector(
    ({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId]?.player_map?.[item.player_id],
  );
  // This has to stay below the hooks, because React needs the same hooks to run on every render,
  // whether or not the item draws something.
  if (!player) return null;
  return (
    <Touchable onPress={() => showPlayer(leagueId, player)} style={styles.item}>
      <View style={styles.picture}>
        <PlayerDisc leagueId={leagueId} player={player} width={width} />
        {owner && (
          <View style={styles.owner}>
            <ManagerAvatar leagueId={leagueId} rosterId={rosterId} width={20} />
          </View>
        )}
      </View>
      <TradeText look="item">{getShortName(player)}</TradeText>
      <TradeText isQuiet look="note">{`${player.position} - ${player.team ?? 'FA'}`}</TradeText>
    </Touchable>
  );
}

/**
 * The small avatar is 20 wide with 1.5 of white padding on each side, 23 in total, so a radius of
 * 12 rounds its backing into a full circle. The negative offsets let it hang over the edge of the
 * disc.
 */
const themed = createThemedStyleSheet((theme) => ({
  strip: { gap: 10 },
  title: { paddingHorizontal: 16 },
  items: { gap: 4, paddingHorizontal: 8 },
  item: { width: 84, alignItems: 'center' },
  picture: { marginBottom: 6 },
  owner: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    padding: 1.5,
    borderRadius: 12,
    backgroundColor: theme.white,
  },
}));
