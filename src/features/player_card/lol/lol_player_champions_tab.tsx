/*
 * Lists the champions a player has played in one season as rows under a line of headings, then,
 * below a divider, those of the season before. Both lists come from the same hook, called once per
 * season, and each entry is spread as it stands into a row component. The earlier list is drawn
 * only if the present one has rows, an earlier season was given and that season has rows too.
 */
import { View } from 'react-native';
import { lolImages } from '@/assets/catalogues/lol';
import { KEYS, localize } from '@/core/localisation';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { CARD_INSET } from '../card_section';
import { CHAMPION_COLUMNS, LolChampionStatsRow } from './lol_champion_stats_row';
import { SeasonDivider } from './season_divider';
import { useLolChampions } from './use_lol_player';

interface LolPlayerChampionsTabProps {
  playerId: string;
  sport: string;
  season: string;
  previousSeason?: string;
  leagueId?: string;
}

const texts = KEYS.playerCard.heroTab;

/**
 * The widths are flex shares, not pixels, and come from the module of the rows, so a column is
 * resized there and not here. An entry without an icon shows its text alone. The translated text
 * is also the React key, so no two headings may read the same in a language.
 */
const HEADINGS = [
  { text: texts.champion, icon: lolImages.champion, width: CHAMPION_COLUMNS.champion },
  { text: texts.kda, icon: lolImages.kda, width: CHAMPION_COLUMNS.kda },
  { text: texts.rate, icon: lolImages.win_rate, width: CHAMPION_COLUMNS.rate },
  { text: texts.fpts, width: CHAMPION_COLUMNS.points },
];

/** Every champion that a player has played in a split, and below them those of the split before. */
export function LolPlayerChampionsTab({ previousSeason, ...of }: LolPlayerChampionsTabProps) {
  const styles = themed.useThemedStyles();
  const champions = useLolChampions(of);
  // A hook can't be skipped, so this runs even without an earlier season, and the render tests
  // previousSeason again before it shows anything. The season has to follow the spread, or the
  // present one would win.
  const before = useLolChampions({ ...of, season: previousSeason ?? '' });
  return (
    <View style={styles.tab}>
      <Row style={styles.headings}>
        <FixedTextSize>
          {HEADINGS.map(({ text, icon, width }) => (
            <Row key={localize(text)} style={[styles.heading, { flex: width }]}>
              {icon && <Picture size={10} source={icon} />}
              <AppText numberOfLines={1} style={styles.title}>
                {localize(text).toUpperCase()}
              </AppText>
            </Row>
          ))}
        </FixedTextSize>
      </Row>
      {champions.map((champion) => (
        <LolChampionStatsRow {...champion} key={champion.heroId} />
      ))}
      {champions.length > 0 && !!previousSeason && before.length > 0 && (
        <>
          <SeasonDivider season={previousSeason} />
          {before.map((champion) => (
            <LolChampionStatsRow {...champion} key={champion.heroId} />
          ))}
        </>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  tab: { gap: 5, paddingHorizontal: CARD_INSET },
  headings: { marginBottom: 5 },
  heading: { justifyContent: 'center', gap: 4 },
  title: { ...Fonts.Styles.Overline, fontSize: 11, color: theme.secondaryText },
}));
