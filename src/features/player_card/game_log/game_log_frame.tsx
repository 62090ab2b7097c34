import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isCollege } from '@/constants/sports';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { CardSection } from '../card_section';
import type { CardValues } from '../card_values';

export interface GameLogProps
  extends Pick<
    CardValues,
    'sport' | 'playerId' | 'team' | 'leagueId' | 'scoringSettings' | 'isPicks'
  > {
  position: string;
  season: string;
}

/** Colleges have codes of up to four letters, after which "@" must fit as well. */
export const getOpponentWidth = (sport: string) => (isCollege(sport) ? 54 : 40);

interface Load {
  hasFailed: boolean;
  retry: () => void;
}

interface GameLogFrameProps {
  load: Load & { loading: boolean };
  playoffLoad: Load;
  playoffs: ReactNode;
  regularSeason: ReactNode;
}

/**
 * A season's grids, the playoffs above the regular season; without any, why there is none. A half that
 * did not load can be tried again by itself.
 */
export function GameLogFrame(props: GameLogFrameProps) {
  const { load, playoffLoad } = props;
  if (!props.regularSeason && load.loading) return <LoadingView />;
  if (!props.regularSeason && !props.playoffs && (load.hasFailed || playoffLoad.hasFailed)) {
    const retry = () => {
      for (const part of [load, playoffLoad]) if (part.hasFailed) part.retry();
    };
    return <FailedView onRetry={retry} />;
  }
  const complete = (part: ReactNode, { hasFailed, retry }: Load) =>
    part || (hasFailed && <FailedView isCompact onRetry={retry} />);
  const playoffs = complete(props.playoffs, playoffLoad);
  const regularSeason = complete(props.regularSeason, load);
  if (!playoffs) return regularSeason || <EmptyView icon="stats-chart" title="No Stats" />;
  return (
    <View style={styles.parts}>
      <CardSection title="PLAYOFFS">{playoffs}</CardSection>
      {!!regularSeason && <CardSection title="REGULAR SEASON">{regularSeason}</CardSection>}
    </View>
  );
}

const styles = StyleSheet.create({ parts: { gap: 20, paddingTop: 8 } });
