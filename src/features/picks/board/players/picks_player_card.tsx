import { memo } from 'react';
import { View } from 'react-native';
import { AnalyticsSources } from '@/core/analytics';
import { navigateMain } from '@/navigation';
import { getUniqueIdForLineGroup } from '@/rules/picks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PicksTooltipSequenceNumber } from '@/ui/tooltips';
import { LineHint } from '../line_hint';
import { PicksLineSelector } from '../picks_line_selector';
import { PicksPlayerCardHeader, useHeaderHeight } from './picks_player_card_header';
import { type CardSubject, useCardLines } from './use_card_lines';
import { useMovedFrom } from './use_moved_from';
import type { WagerTypeControl } from './wager_controls';
import { PicksPlayerWagerTypeList, STRIP_HEIGHT } from './wager_type_list';

/** Below its header all has the same size for everybody. */
const BODY_HEIGHT = 112;

export const useCardHeight = () => useHeaderHeight() + BODY_HEIGHT;

interface PicksPlayerCardProps extends CardSubject {
  /** For the right column: mirrored. */
  flip?: boolean;
  showOnboardingTooltips?: boolean;
}

const { Lobby } = AnalyticsSources.ContestEntryAddPlayerSource;

/** Why the shown line can't be picked, or what it was before it moved. */
function describeNotice(rival: string, before: number | undefined, isClosed: boolean) {
  if (isClosed) return 'Closed';
  if (rival) return `Not with ${rival}`;
  return before === undefined ? undefined : `Was ${before}`;
}

/** A player's lines: one of them at a time, with its two sides to take. */
export const PicksPlayerCardWithLineGroups = memo(function PicksPlayerCardWithLineGroups({
  flip,
  showOnboardingTooltips,
  ...subject
}: PicksPlayerCardProps) {
  const { playerId, sport } = subject;
  const styles = themed.useThemedStyles();
  const height = useCardHeight();
  const card = useCardLines(subject);
  // By themselves, so that what is built on them keeps as long as they do.
  const { lineGroup, held, isBarred, choose } = card;
  const before = useMovedFrom(
    lineGroup ? getUniqueIdForLineGroup(lineGroup) : playerId,
    lineGroup?.options[0]?.outcome_value,
  );
  const isClosed = lineGroup?.status === 'closed';

  const select = ({ wagerType, lineGroup: group }: WagerTypeControl) => {
    if (group && isBarred(group)) {
      navigateMain('LocationAvailabilityCheckScreen', { variant: 'unsupported-line' });
    } else choose(wagerType);
  };

  return (
    <View style={[styles.card, { height }, !!held && styles.picked]}>
      <LineHint isWanted={showOnboardingTooltips} step={PicksTooltipSequenceNumber.Research}>
        <PicksPlayerCardHeader
          flip={flip}
          gameId={card.gameId}
          playerId={playerId}
          sport={sport}
          player={card.player}
          wagerType={card.shown}
        />
      </LineHint>
      {card.hasLines ? (
        <PicksPlayerWagerTypeList
          controls={card.controls}
          onSelect={select}
          picked={card.picked}
          rivals={card.rivals}
          selected={card.shown}
          sport={sport}
          subject={playerId}
        />
      ) : (
        <View style={styles.nothing}>
          <AppText style={styles.nothingText}>No picks available</AppText>
        </View>
      )}
      <View style={styles.selector}>
        <PicksLineSelector
          disabled={!!card.rival}
          isGameSelected={!!subject.gameId}
          isMoved={before !== undefined}
          isUnsupportedInArea={!!lineGroup && isBarred(lineGroup)}
          lineGroup={lineGroup}
          notice={describeNotice(card.rival, before, isClosed)}
          selectedLineGroup={held}
          selectedLineId={card.heldLineId}
          showOnboardingTooltip={showOnboardingTooltips}
          source={Lobby}
        />
      </View>
    </View>
  );
});

const themed = createThemedStyleSheet((theme) => ({
  card: {
    borderWidth: 1,
    borderRadius: 16,
    borderColor: 'transparent',
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  picked: { borderColor: theme.lilac },
  nothing: { height: STRIP_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  nothingText: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  selector: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 5,
    paddingBottom: 4,
    borderTopWidth: 2,
    borderColor: theme.backgroundBase,
  },
}));
