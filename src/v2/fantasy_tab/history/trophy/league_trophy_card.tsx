/*
 * Shows a league's trophies once its playoffs are due, and lets a commissioner change them. The
 * card measures its width and derives the size of its one or two tiles from it. A tile reads its
 * trophy, its bracket's winner and the league's status from the store; a press opens the preview
 * with the same values, and the link opens the editor. What the editor returns is saved as part of
 * the league's metadata.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openGlobalFullModal, showToast } from '@/core/message_bus';
import { appStore, useAppDispatch, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { navigateMain } from '@/navigation';
import { getTrophyData, type TrophyData, type TrophyType, toTrophyMetadata } from '@/rules/history';
import { getBracketWinner, isInPlayoffs } from '@/rules/playoffs';
import { updateLeagueMetadata } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { CardLink, LeagueSectionCard } from '@/ui/cards';
import { useAppWindowDimensions } from '@/ui/hooks';
import { useLeagueStatus, useLeagueValue } from '../../hooks';
import { LeagueTrophyView } from './league_trophy_view';

/**
 * Used in the style and in the sum for the tile width, which must agree for two tiles to fit in
 * the row.
 */
const GAP = 12;
const WIDEST_TILE = 240;
/** The tab's margins and the card's: a guess for the first frame, until the card is measured. */
const AROUND_TILES = 56;

/** What a league plays for, from its first week of playoffs on. */
export function LeagueTrophyCard({
  leagueId,
  isCommish,
}: {
  leagueId: string;
  isCommish: boolean;
}) {
  // The window's width counts only on mount; measuring the row replaces it. A measured width of
  // zero is ignored, as it would make the tiles' width negative.
  const [width, setWidth] = useState(useAppWindowDimensions().width - AROUND_TILES);
  // Also false while the league is not in the store, so the card stays hidden until then.
  const isDue = useLeagueValue(leagueId, (league) => !!league && isInPlayoffs(league.settings));
  // Playoffs that are not loaded and a bracket with no matches both count as having no loser
  // bracket.
  const hasLoserBracket = useAppSelector(
    ({ league }) => !!league.playoffsInLeague[leagueId]?.loserBracket?.length,
  );
  if (!isDue) return null;
  // Half of the row after the gap, rounded down so that two tiles never exceed it: 343 gives 331 /
  // 2, so 165. A row of 600 would give 294, which is cut to 240.
  const containerWidth = Math.min(Math.floor((width - GAP) / 2), WIDEST_TILE);
  const tile = { leagueId, containerWidth, isAllowEdit: isCommish };
  return (
    <LeagueSectionCard icon="trophy-outline" title="League Trophy">
      <View
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
        style={styles.tiles}
      >
        <LeagueTrophyTile {...tile} type="winner" />
        {hasLoserBracket && <LeagueTrophyTile {...tile} type="loser" />}
      </View>
    </LeagueSectionCard>
  );
}

interface LeagueTrophyTileProps {
  leagueId: string;
  type: TrophyType;
  containerWidth: number;
  isAllowEdit: boolean;
}

function LeagueTrophyTile({ leagueId, type, containerWidth, isAllowEdit }: LeagueTrophyTileProps) {
  const dispatch = useAppDispatch();
  const isComplete = useLeagueStatus(leagueId) === 'complete';
  // Compared field by field, so a new object with the same values does not redraw the tile. A
  // league missing from the store is passed as an empty one.
  const trophyData = useAppSelectorShallowEqual(({ league }) =>
    getTrophyData(league.leaguesMap[leagueId] ?? {}, type),
  );
  // The type picks the bracket: "winner" reads `bracket`, and "loser" reads `loserBracket`.
  const bracketData = useAppSelectorShallowEqual(({ league }) =>
    getBracketWinner(
      league.playoffsInLeague[leagueId]?.[type === 'winner' ? 'bracket' : 'loserBracket'],
      league.rostersInLeagueMap[leagueId],
      league.usersInLeagueMap[leagueId],
    ),
  );
  // Shared by the tile and the preview, so both show the same state. The width is left out because
  // each sets its own.
  const shown = { type, trophyData, isComplete, bracketData };

  const onSave = async (edited: TrophyData) => {
    // As it is now, not as it was when the editor opened: the server takes the map whole.
    const { metadata } = appStore.getState().league.leaguesMap[leagueId] ?? {};
    // The edited trophy's keys are spread last and win, and the rest of the metadata is sent back
    // as it was. If the league is gone from the store, `metadata` is undefined and spreads to
    // nothing.
    const { errors } = await dispatch(
      updateLeagueMetadata(leagueId, { ...metadata, ...toTrophyMetadata(edited, type) }),
    );
    // An empty list of errors still counts as a failure and shows the fallback text.
    if (errors) showToast({ icon: 'error', text: errors[0] ?? 'The trophy could not be saved.' });
  };

  return (
    <View style={styles.tile}>
      <Touchable
        onPress={() => openGlobalFullModal({ modal: 'league_trophy_preview', modalParams: shown })}
      >
        <LeagueTrophyView {...shown} containerWidth={containerWidth} />
      </Touchable>
      {isAllowEdit && (
        <CardLink
          icon="pencil"
          onPress={() => navigateMain('LeagueEditTrophyModalScreen', { trophyData, type, onSave })}
          text="EDIT"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: GAP },
  tile: { alignItems: 'center', gap: 12 },
});
