import type { StyleProp, ViewStyle } from 'react-native';
import { AvatarChampion } from '@/ui/avatars';
import { Row } from '@/ui/layout';

const MOST_CHAMPIONS = 3;

interface MostPlayedChampionsProps {
  /** Champion → how often the player had it, the most frequent first. */
  champions: Readonly<Record<string, number>> | undefined;
  sport: string;
  width: number;
  style?: StyleProp<ViewStyle>;
}

/** What a player likes to play, as small pictures. */
export const MostPlayedChampions = (props: MostPlayedChampionsProps) => (
  <Row style={props.style}>
    {Object.keys(props.champions ?? {})
      .slice(0, MOST_CHAMPIONS)
      .map((id) => (
        <AvatarChampion
          championId={id}
          key={id}
          noBorderRadius
          sport={props.sport}
          style={{ borderRadius: 4 }}
          width={props.width}
        />
      ))}
  </Row>
);
