/*
 * Shows a sideways strip of champions, each a square picture with a position's icon at its corner
 * and a name below. The place in the list alone decides the icon, so the ids have to come in the
 * order of `getLolPositions`.
 */
import { View } from 'react-native';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { useAppSelector } from '@/core/store';
import { getLolPositions } from '@/rules/lol';
import { getHeroThumbnailUrl, Picture } from '@/ui/images';
import { createThemedStyleSheet } from '@/ui/theme';
import { ReportText } from '../../reports/report_parts';
import { CardStrip } from './starter_parts';

interface LolWeeklyReportHeroListProps {
  /** One for each position, from the top lane on. */
  champions: readonly string[];
  sport: string;
  isBan?: boolean;
}

/** The champions that most teams have chosen. */
export function LolWeeklyReportHeroList(props: LolWeeklyReportHeroListProps) {
  // The index in each key keeps it unique when one champion stands at two positions. An entry past
  // the end of `getLolPositions` gets the icon for 'top'.
  const { champions, sport, isBan } = props;
  const styles = themed.useThemedStyles();
  // Only the names depend on this map: without it, or without an id in it, the name stays blank
  // while picture and badge are still drawn.
  const heroes = useAppSelector(({ hero }) => hero.heroesMap[sport]);
  return (
    <CardStrip>
      {champions.map((id, index) => (
        <View accessible key={`${index} ${id}`} style={styles.item}>
          <View>
            <View style={[styles.square, isBan && styles.banned]}>
              <Picture size={SIZE} source={getHeroThumbnailUrl(id)} />
              {isBan && <View style={styles.stroke} />}
            </View>
            <View style={styles.badge}>
              <Picture size={16} source={getLolPositionIcon(getLolPositions()[index] ?? 'top')} />
            </View>
          </View>
          <ReportText isQuiet look="small">
            {heroes?.[id]?.name ?? ''}
          </ReportText>
        </View>
      ))}
    </CardStrip>
  );
}

/**
 * Side of the square and width of the item. A ban's stroke is 1.5 times as long, 90, because the
 * diagonal of a square of 60 is about 85; the square's `overflow: 'hidden'` cuts off the ends. The
 * badge stands outside the square, or its overhang would be cut as well.
 */
const SIZE = 60;

const themed = createThemedStyleSheet((theme) => ({
  item: { width: SIZE, alignItems: 'center', gap: 4 },
  square: {
    width: SIZE,
    height: SIZE,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  banned: { borderWidth: 2, borderColor: theme.salmon },
  stroke: {
    position: 'absolute',
    width: 1.5 * SIZE,
    height: 3,
    backgroundColor: theme.salmon,
    transform: [{ rotate: '-45deg' }],
  },
  badge: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 20,
    height: 20,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundDark,
  },
}));
