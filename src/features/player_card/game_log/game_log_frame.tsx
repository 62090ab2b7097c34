import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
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

/** A season's grids, the playoffs above the regular season; without any, why there is none. */
export function GameLogFrame(props: GameLogFrameProps) {
  const { load, playoffLoad, regularSeason } = props;
  if (!regularSeason && load.loading) return <LoadingView />;
  if (!regularSeason && load.hasFailed) return <FailedView onRetry={load.retry} />;
  const playoffs =
    props.playoffs ||
    (playoffLoad.hasFailed && <FailedView isCompact onRetry={playoffLoad.retry} />);
  if (!playoffs) return regularSeason || <EmptyView icon="stats-chart" title="No Stats" />;
  return (
    <View style={styles.parts}>
      <CardSection title="PLAYOFFS">{playoffs}</CardSection>
      {!!regularSeason && <CardSection title="REGULAR SEASON">{regularSeason}</CardSection>}
    </View>
  );
}

const styles = StyleSheet.create({ parts: { gap: 20, paddingTop: 8 } });
