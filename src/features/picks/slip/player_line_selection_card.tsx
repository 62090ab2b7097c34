import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { triggerHaptic } from '@/platform/haptics';
import {
  findOption,
  getShortLabelFromWagerType,
  isLineGroupDisabledInArea,
  isPromoLine,
  type LineGroup,
  type PickOutcome,
} from '@/rules/picks';
import { getShortName } from '@/rules/players';
import { getPlayerBySubjectIdAndSport } from '@/state/dfs';
import { getCachedUserLocation } from '@/state/location';
import type { Player } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { DashedRule } from '@/ui/decoration';
import { getSportIcon, Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { OptionPressable } from '@/ui/options';
import { PlayerImage } from '@/ui/player_image';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, type Theme, useAppTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { formatMultiplier } from '../format_multiplier';
import { PicksService } from '../lines/picks_service';
import { OutcomeTriangle } from '../outcome_triangle';
import { entrySlip } from './entry_slip';
import { useAttempt } from './slip_context';
import type { SlipLine } from './use_slip_lines';

export interface PlayerLineSelectionCardProps {
  line: SlipLine;
  /** The first of its sport, on a slip with several. */
  showSportHeader?: boolean;
  /** While the slip is edited. */
  showDelete?: boolean;
  onPress: (player: Player | undefined, lineGroup: LineGroup) => void;
  onDelete: (line: SlipLine) => void;
}

const BLOCKED: readonly SlipLine['state'][] = ['suspended', 'closed', 'loading'];

/** The other side of a line that is on the slip. Its value is the latest only once that is accepted. */
function switchTo(outcome: PickOutcome, { key, held, latest, state }: SlipLine): void {
  const group = state === 'moved' ? held : (latest ?? held);
  const lineId = findOption(group, outcome)?.line_id;
  if (!lineId) return;
  triggerHaptic('impactMedium');
  const { lineGroupsMap, lineIdsMap, setSlipState } = entrySlip.read();
  setSlipState({
    lineGroupsMap: { ...lineGroupsMap, [key]: group },
    lineIdsMap: { ...lineIdsMap, [key]: lineId },
  });
}

function describe(line: SlipLine, isBarred: boolean, theme: Theme, usual?: number) {
  const { state, heldValue, option, outcome } = line;
  if (state === 'closed') return { text: 'Closed', color: theme.salmon };
  if (state === 'suspended') return { text: 'Paused', color: theme.yellow };
  if (isBarred) return { text: 'Not offered here', color: theme.salmon };
  if (state === 'moved') return { text: `Was ${heldValue}`, color: theme.yellow };
  if (usual === undefined) return undefined;
  // What makes one side easier makes the other one harder.
  const isBetter = outcome === 'over' ? option.outcome_value < usual : option.outcome_value > usual;
  return { text: `Usually ${usual}`, color: isBetter ? theme.mint : theme.yellow };
}

/** One line of the slip: the player, the line as it stands now, and its two sides. */
export function PlayerLineSelectionCard({
  line,
  showSportHeader,
  showDelete,
  onPress,
  onDelete,
}: PlayerLineSelectionCardProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const { held, option, outcome, state } = line;
  const { sport, subject, wager_type: wagerType } = option;
  const player = useAppSelector((root) =>
    getPlayerBySubjectIdAndSport(root, sport, option.subject_id),
  );
  const isBarred = useAppSelector((root) =>
    isLineGroupDisabledInArea(held, getCachedUserLocation(root)),
  );
  const isPlacing = useAttempt().phase !== 'idle';
  const isMoved = state === 'moved';
  const isBlocked = BLOCKED.includes(state);
  const { data: pair } = PicksService.Hooks.usePromoLineGroup(sport, line.key);
  const usual = isPromoLine(held) ? pair?.original?.options[0]?.outcome_value : undefined;
  const notice = describe(line, isBarred, theme, usual);
  const name = getShortName(player ?? subject ?? {});
  const team = player?.team ?? subject?.team;

  const renderSide = (side: PickOutcome) => {
    const isChosen = side === outcome;
    return (
      <OptionPressable
        accessibilityLabel={`${name}: ${side === 'over' ? 'more' : 'less'}`}
        disabled={isBlocked || isPlacing}
        hitSlop={2}
        onPress={() => !isChosen && switchTo(side, line)}
        selected={isChosen}
        style={[styles.circle, isChosen && styles.chosen, isBlocked && styles.quiet]}
      >
        <OutcomeTriangle color={isChosen ? CHOSEN_TRIANGLE : theme.gray400} outcome={side} />
      </OptionPressable>
    );
  };

  return (
    <View>
      {showSportHeader && (
        <View style={styles.sport}>
          <DashedRule style={styles.rule} />
          <Picture size={16} source={getSportIcon(sport)} />
          <DashedRule style={styles.rule} />
        </View>
      )}
      <View style={[styles.row, isMoved && styles.moved]}>
        {isMoved && <View style={styles.mark} />}
        {showDelete ? (
          <Touchable
            accessibilityLabel={`Remove ${name}`}
            disabled={isPlacing}
            onPress={() => onDelete(line)}
            style={styles.remove}
          >
            <Icon color={theme.salmon} name="remove" size={24} />
          </Touchable>
        ) : (
          <PlayerImage
            height={40}
            number={player?.number ?? undefined}
            playerId={option.subject_id}
            sport={sport}
            team={team}
            usePhoto
            width={40}
          />
        )}
        <Touchable onPress={() => onPress(player, held)} style={styles.player}>
          <TightText style={styles.name}>{name}</TightText>
          <AppText
            numberOfLines={notice ? 2 : 1}
            style={[styles.position, notice && { color: notice.color }]}
          >
            {notice?.text ??
              [player?.position ?? subject?.position, team].filter(Boolean).join(' • ')}
          </AppText>
        </Touchable>
        <FixedTextSize>
          <View accessibilityLabel={name} role="radiogroup" style={styles.block}>
            {renderSide('over')}
            <View style={[styles.line, isBlocked && styles.quiet]}>
              <AppText numberOfLines={1} style={[styles.value, isMoved && { color: theme.yellow }]}>
                {option.outcome_value}
              </AppText>
              <AppText numberOfLines={1} style={styles.wager}>
                {getShortLabelFromWagerType(sport, wagerType)}
              </AppText>
              <AppText style={styles.multiplier}>
                {formatMultiplier(option.payout_multiplier)}
              </AppText>
            </View>
            {renderSide('under')}
          </View>
        </FixedTextSize>
      </View>
    </View>
  );
}

const CHOSEN_TRIANGLE = '#db84ff';

const themed = createThemedStyleSheet((theme) => ({
  sport: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 16,
    marginHorizontal: 16,
  },
  rule: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 66,
    paddingLeft: 16,
    paddingRight: 12,
  },
  moved: { backgroundColor: hexToRbgWithOpacity(theme.yellow, 0.12) },
  mark: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: 3,
    backgroundColor: theme.yellow,
  },
  remove: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRbgWithOpacity(theme.salmon, 0.2),
  },
  player: { flex: 1, gap: 2, minHeight: 44, justifyContent: 'center' },
  name: { ...Fonts.Styles.Body2, fontFamily: Fonts.INTER_SEMIBOLD, color: theme.primaryText },
  position: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  block: { flexDirection: 'row', alignItems: 'center', width: 150 },
  circle: {
    width: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: 'transparent',
  },
  chosen: { borderColor: theme.lilac, backgroundColor: ColorsV2.SQUADS_MEDIUM_PURPLE },
  quiet: { opacity: 0.4 },
  line: { flex: 1, alignItems: 'center' },
  value: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 17,
    lineHeight: 20,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  multiplier: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 10,
    lineHeight: 13,
    color: theme.secondaryText,
  },
  wager: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 10,
    lineHeight: 13,
    textTransform: 'uppercase',
    color: theme.secondaryText,
  },
}));
