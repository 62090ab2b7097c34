import { type BySport, forEachCompetition } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { getDefaultAuctionBudget } from '@/rules/draft';
import { PlayerStatFields } from '@/rules/stats';
import { selectDraft } from '@/state/draft';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { formatMinutesAndSeconds } from '@/utils/duration';
import type { DraftPanelPlayer } from '../panel';
import { tellRoom, useRoom } from '../room';

export const COLUMN_WIDTH = 54;
export const AUCTION_VALUE = 'auction_value';

const CATCHER = 'rec rec_yd rec_td rush_yd rush_td';
const DEFENDER = 'idp_tkl idp_sack idp_int idp_ff';
const SHOOTER = 'mpg pts reb ast stl blk to fg% ft%';
const FIGHTER = 'wr kill death assist cs';

type ByPosition = Readonly<Partial<Record<string, string>>>;

/** The statistics that follow the points, by position; `all` where it makes no difference. */
const FURTHER_KEYS: BySport<ByPosition> = {
  nfl: {
    QB: 'pass_yd pass_td pass_int rush_yd rush_td',
    RB: 'rush_yd rush_td rec rec_yd rec_td',
    FB: 'rush_yd rush_td rec rec_yd rec_td',
    WR: CATCHER,
    TE: CATCHER,
    K: 'fgm xpm',
    DEF: 'sack int fum_rec',
    all: DEFENDER,
  },
  nba: { all: SHOOTER },
  ...forEachCompetition(() => ({ all: FIGHTER })),
};

const AUCTION_LABELS: BySport<string> = { nfl: 'PROJ', nba: 'AVG' };

function getLabel(sport: string, key: string): string | undefined {
  if (key.startsWith('adp')) return 'ADP';
  if (key === AUCTION_VALUE) return AUCTION_LABELS[sport] ?? 'PROJ';
  // Beside the points that a basketball player scores.
  if (key === 'fpts' || key.startsWith('pts_')) return sport === 'nba' ? 'FPTS' : 'PTS';
  if (['mpg', 'fg%', 'ft%'].includes(key)) return key;
  return PlayerStatFields[sport]?.[key]?.abbr;
}

type Stats = DraftPanelPlayer['stats'];

const share = (made = 0, tried = 0) => (made && tried ? made / tried : undefined);

/** Worked out from what was counted. */
const DERIVED: Partial<Record<string, (stats: Stats) => number | undefined>> = {
  'fg%': ({ fgm, fga }) => share(fgm, fga),
  'ft%': ({ ftm, fta }) => share(ftm, fta),
  mpg: ({ sp, gp }) => (sp ? sp / (gp || 1) : undefined),
};

const formatShare = (value: number) => value.toFixed(3).replace(/^0/, '');

const FORMATS: Partial<Record<string, (value: number) => string>> = {
  'fg%': formatShare,
  'ft%': formatShare,
  mpg: formatMinutesAndSeconds,
  wr: (value) => `${value}%`,
};

/** What stands in a column, and what the list is sorted by. */
export const getColumnValue = (stats: Stats | undefined, key: string): number | undefined =>
  stats && (DERIVED[key]?.(stats) ?? stats[key]);

export function formatStat(key: string, stats: Stats): string {
  const value = getColumnValue(stats, key);
  const isMissing = value === undefined || Number.isNaN(value) || (key === 'fpts' && !value);
  return isMissing ? '-' : (FORMATS[key]?.(value) ?? value.toFixed(1));
}

/** The statistic that holds a player's points, in this draft. */
export function usePointsKey(): string {
  const { sport, leagueId, scoringType } = useRoom();
  const scoring = useAppSelector(
    ({ league }) => league.leaguesMap[leagueId ?? '']?.scoring_settings,
  );
  if (scoring && ['nfl', 'nba'].includes(sport)) return 'fpts';
  return ['', '2qb', 'dynasty'].includes(scoringType) || sport !== 'nfl'
    ? 'pts_std'
    : `pts_${scoringType}`;
}

/** A player's price with the budgets of this draft. */
export function useAuctionValues(): (playerId: string) => number {
  const { draftId, sport, season, scoringType } = useRoom();
  const values = useAppSelector(({ player }) => {
    const all = player.playerAuctionValues[sport]?.regular?.[season];
    return all?.[scoringType] ?? all?.std;
  });
  const budget = useAppSelector((state) => selectDraft(state, draftId)?.settings?.budget);
  const scale = (budget || getDefaultAuctionBudget()) / getDefaultAuctionBudget();
  return (playerId) => Math.max(1, Math.round((values?.[playerId] || 1) * scale));
}

interface StatColumnsProps {
  entry: DraftPanelPlayer;
  position: string;
  pointsKey: string;
  /** The column by which the list is sorted. */
  sortBy: string;
  auctionValue?: number;
  /** The labels of the row above hold for these numbers too. */
  hidesLabels?: boolean;
}

/** A player's numbers. A press on one sorts the list by it. */
export function StatColumns({
  entry,
  position,
  pointsKey,
  sortBy,
  auctionValue,
  hidesLabels,
}: StatColumnsProps) {
  const styles = themed.useThemedStyles();
  const { draftId, sport, scoringType } = useRoom();
  const { stats, isHideAdp } = entry;
  if (!stats) return null;
  const further = FURTHER_KEYS[sport]?.[position] ?? FURTHER_KEYS[sport]?.all ?? '';
  const first = auctionValue === undefined ? `adp_${scoringType || 'std'}` : AUCTION_VALUE;
  const keys = [...(isHideAdp ? [] : [first]), pointsKey, ...further.split(' ')];
  return (
    <Row>
      {keys.map((key) => {
        const label = getLabel(sport, key)?.toUpperCase();
        if (!label) return null;
        const value = key === AUCTION_VALUE ? `$${auctionValue}` : formatStat(key, stats);
        return (
          <Touchable
            key={key}
            onPress={() =>
              tellRoom({
                type: 'draftboard_panel',
                action: 'sortPlayer',
                draftId,
                sort: key,
                label,
              })
            }
            accessibilityLabel={hidesLabels ? `${label} ${value}` : undefined}
            style={[styles.column, hidesLabels && styles.low]}
          >
            {!hidesLabels && (
              <AppText numberOfLines={1} style={[styles.label, key === sortBy && styles.sorted]}>
                {label}
              </AppText>
            )}
            <AppText numberOfLines={1} style={styles.value}>
              {value}
            </AppText>
          </Touchable>
        );
      })}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  column: { width: COLUMN_WIDTH, minHeight: 44, justifyContent: 'center', paddingRight: 4 },
  low: { minHeight: 0 },
  label: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 10,
    lineHeight: 13,
    textAlign: 'right',
    color: theme.secondaryText,
  },
  sorted: { color: theme.lavender },
  value: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 13,
    lineHeight: 17,
    fontVariant: ['tabular-nums'],
    textAlign: 'right',
    color: theme.primaryText,
  },
}));
