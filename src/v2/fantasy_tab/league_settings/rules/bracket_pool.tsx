/*
 * Builds the settings rows of a bracket pool: the number of entries, the secrecy of the champion
 * picks and one number for each round. The first two depend on the kind of pool and are shown to
 * members as well, while the points and their heading are there only for somebody who can edit.
 * The rounds and their usual points come from the same module and are matched by position.
 */
import { BRACKET_RALLY_TYPE } from '@/constants/league';
import { KEYS, localize } from '@/core/localisation';
import type { League } from '@/state/league';
import { CellSetting } from '@/ui/settings';
import { useAppTheme } from '@/ui/theme';
import { getPointsPerRound, listPoolRounds } from '../../brackets/pool/rounds';
import { countUpTo, listNumbers } from '../form/options';
import type { SettingRow } from '../form/setting_row';

const { pool: texts } = KEYS.leagueRules;

const MOST_ENTRIES = 10;

/** Only there the whole bracket is picked at once. */
const isClassic = ({ sport, settings }: League) =>
  sport === 'cbb' && settings.type === BRACKET_RALLY_TYPE.CLASSIC;

/** As large as those of the other settings. */
const ICON = { width: 16, height: 16, marginTop: 1 };

/**
 * Rows are asked with the league and whether it can be edited. isClassic ignores the second, which
 * is why members see those rows too.
 */
const forCommissioner = (_league: League, isEditable: boolean) => isEditable;

/**
 * Only a heading above the rounds: it is a View of its own and holds no value to save.
 */
function PointsHeading() {
  const { secondaryText } = useAppTheme();
  return (
    <CellSetting
      icon="leagueScoring"
      iconStyle={ICON}
      title={localize(texts.pointsPerPick)}
      titleColor={secondaryText}
    />
  );
}

/** What a pool's members may enter, and what their right picks earn. */
export function listPoolRows(sport: string): SettingRow<League>[] {
  // With no scoring settings of its own the league yields the sport's usual points, which serve as
  // fallbacks. They are picked by index below, so both lists must keep the rounds in the same
  // order.
  const usualPoints = getPointsPerRound({ sport, scoring_settings: {} });
  // The rounds carry the place "scoring" because their values are saved in scoring_settings,
  // whereas max_rosters and hide_final_pick are saved in settings.
  return [
    {
      key: 'max_rosters',
      title: localize(texts.mostEntries),
      icon: 'leagueUser',
      control: 'tiles',
      options: () => listNumbers(countUpTo(MOST_ENTRIES, 1)),
      fallback: 1,
      isShown: isClassic,
    },
    {
      key: 'hide_final_pick',
      title: localize(texts.hideChampions),
      control: 'switch',
      fallback: 0,
      isShown: isClassic,
    },
    { key: 'points_per_pick', View: PointsHeading, isShown: forCommissioner },
    ...listPoolRounds(sport).map(
      ({ key, name }, index): SettingRow<League> => ({
        key,
        place: 'scoring',
        title: name,
        control: 'number',
        number: { refusesPoint: true },
        fallback: usualPoints[index],
        isShown: forCommissioner,
      }),
    ),
  ];
}
