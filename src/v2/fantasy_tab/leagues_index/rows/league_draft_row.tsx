/*
 * Draws a one-line link from a league to its draftboard, with the state or the start time of the
 * draft. The league and its draft come from the store separately, so the row can already show
 * while the start time is still unknown. The league's status then decides the icon, the colour and
 * the wording together.
 */
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getLeagueDraft, selectLeague } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { formatMoment } from '@/utils/dates';

/** When a league drafts. It leads straight to the board, the whole evening long. */
export function LeagueDraftRow({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { mint, gray300 } = useAppTheme();
  const navigation = useAppNavigation();
  const league = useAppSelector((state) => selectLeague(state, leagueId));
  const start = useAppSelector((state) => getLeagueDraft(state, leagueId)?.start_time);
  // Without a draft id there is no board to lead to. The check stands below the hooks, which must
  // run on each render.
  if (!league?.draft_id) return null;
  const { draft_id: draftId, sport, name: title } = league;
  const isRunning = league.status === 'drafting';
  const { draftRunning, draftAhead } = KEYS.leagueDetail;
  // The time is shown only ahead of the draft. With the status 'drafting', or without a start
  // time, this stays undefined and the localized wording takes its place.
  const text = start && !isRunning ? `Draft: ${formatMoment(start)}` : undefined;
  return (
    <Touchable
      onPress={() => navigation.navigate('DraftboardScreen', { draftId, sport, title })}
      style={styles.row}
    >
      <Icon color={mint} name={isRunning ? 'time' : 'calendar'} size={18} />
      <AppText color={isRunning ? mint : undefined} numberOfLines={1} style={styles.text}>
        {text ?? localize(isRunning ? draftRunning : draftAhead)}
      </AppText>
      <Icon color={gray300} name="chevron-forward" size={18} />
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: theme.backgroundDark,
  },
  text: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
}));
