import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { selectDraft } from '@/state/draft';
import { InlineSlideUpPanelCta } from '@/ui/dialogs';
import { useTimeout } from '@/ui/hooks';
import { Duration } from '@/utils/duration';
import { useRoom } from '../room';
import { usePanel } from './panel_view';

const SHOWN_FOR = Duration.seconds(7);

/**
 * Rises from behind the panel when a daily draft is for other games than this week's, but not before
 * an auction's hint is put away, which stands in its place.
 */
export function PeriodWarning() {
  const { draftId, sport, season, type, week } = useRoom();
  const { place } = usePanel();
  const [isHidden, setIsHidden] = useState(false);
  const isDue = useAppSelector((state) => {
    const { metadata, status } = selectDraft(state, draftId) ?? {};
    const now = state.sportInfo[sport];
    // The period reads like "nfl_regular_2026_9".
    const isOfSeason = metadata?.period?.startsWith(`nfl_${now?.season_type}_${season}_`);
    return (
      (type !== 'auction' || state.nativePopup.hasSeenAuctionDraftboardTutorial) &&
      sport === 'nfl' &&
      status !== 'complete' &&
      week !== undefined &&
      !!isOfSeason &&
      Number(now?.week) !== week
    );
  });
  const hide = () => setIsHidden(true);
  useTimeout(hide, isDue ? SHOWN_FOR : undefined);
  const size =
    type === 'auction' ? { height: 122, bottomOffset: 60 } : { height: 96, bottomOffset: 22 };
  return (
    <View>
      <InlineSlideUpPanelCta
        {...size}
        buttonText="OK"
        description={`This is for week ${week} games`}
        onPress={hide}
        // Expanded, the panel leaves no room above it.
        show={isDue && !isHidden && place !== 'expanded'}
        title="Drafting For Upcoming Week"
      />
    </View>
  );
}
