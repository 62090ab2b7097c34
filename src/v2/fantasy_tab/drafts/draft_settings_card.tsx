import { View } from 'react-native';
import { leagueSettingsImages as icons } from '@/assets/catalogues/league_settings';
import { toRowColor } from '@/features/scores/row_colors';
import { getPickTimerSettingText } from '@/rules/draft';
import { getSeasonLabel } from '@/rules/players';
import type { Draft } from '@/state/draft';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, getLabelColor } from '@/ui/theme';
import { counted } from '@/utils/text';

const STATUS_COLORS: Partial<Record<string, string>> = {
  pre_draft: '#59A7FF',
  drafting: '#FEAE58',
};
const PLAYER_TYPES: Partial<Record<number, string>> = { 1: 'Rookies Only', 2: 'Vets Only' };

function listSettings(draft: Draft) {
  const { rounds, cpu_autopick, player_type = 0, alpha_sort } = draft.settings ?? {};
  const all = [
    [draft.type === 'linear' && 'Linear Draft', icons.draftboard, ColorsV2.APP_ORANGEY_RED],
    [getPickTimerSettingText(draft), icons.timer, ColorsV2.APP_FUSCIA],
    [rounds && counted(rounds, 'Round'), icons.tradeCircle, ColorsV2.APP_REDDISH_PINK],
    [cpu_autopick && 'CPU Autopick', icons.cpu, ColorsV2.APP_CORNFLOWER],
    [PLAYER_TYPES[player_type], icons.player, ColorsV2.APP_GREENISH_CYAN],
    [alpha_sort && 'Alphabetical Ranking', icons.sortingA, ColorsV2.APP_SOFT_BLUE],
  ] as const;
  return all.flatMap(([text, icon, color]) =>
    text ? { text, icon, color: toRowColor(color) } : [],
  );
}

/** A draft's season and status, and what sets it apart from the usual ones. */
export function DraftSettingsCard({ draft }: { draft: Draft }) {
  const styles = themed.useThemedStyles();
  const season = getSeasonLabel(draft.sport, draft.season);
  const backgroundColor = STATUS_COLORS[draft.status] ?? '#000000';
  return (
    <View>
      <Row style={styles.heading}>
        <AppText style={styles.season}>{`${season} season`}</AppText>
        <AppText
          color={getLabelColor(backgroundColor)}
          style={[styles.status, { backgroundColor }]}
        >
          {draft.status.replace('_', '-').toUpperCase()}
        </AppText>
      </Row>
      <Row style={styles.settings}>
        {listSettings(draft).map(({ text, icon, color }) => (
          <Row key={text} style={styles.setting}>
            <Picture size={24} source={icon} tintColor={color} />
            <AppText color={color} style={styles.text}>
              {text}
            </AppText>
          </Row>
        ))}
      </Row>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  heading: { gap: 10 },
  season: { ...Fonts.Styles.Body2Bold, letterSpacing: 0.34, color: theme.primaryText },
  status: {
    ...Fonts.Styles.FootnoteBold,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 5,
    overflow: 'hidden',
  },
  settings: { flexWrap: 'wrap' },
  setting: { width: '50%', gap: 4, marginTop: 12, paddingRight: 8 },
  text: { ...Fonts.Styles.Body3, flexShrink: 1 },
}));
