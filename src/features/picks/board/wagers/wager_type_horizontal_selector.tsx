import { useEffect, useEffectEvent } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { getShortLabelFromWagerType } from '@/rules/picks';
import { NavigationGestureView } from '@/ui/drag';
import { useDidUpdateEffect } from '@/ui/hooks';
import { Icon, type IconName } from '@/ui/icons';
import { ShimmerPlaceholder } from '@/ui/loading';
import { Chip, useStartAtChosen } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PicksService } from '../../lines/picks_service';
import { useBoardPlace } from '../players/board_place';
import { ALL_WAGERS, listWagerChips, type WagerChip } from './list_wager_chips';

export const WAGER_TYPE_SELECTOR_HEIGHT = 32;

interface SelectorProps {
  sport: string;
  gameId?: string;
  /** Only the kinds that this player has lines of. */
  playerId?: string;
  gameStatus?: string;
  selectedWagerType: string;
  /** Gets a kind of line, or "ALL". */
  onSelectWagerType: (value: string) => void;
  hideAllFilter?: boolean;
  isLoading?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

const PLACEHOLDERS = [0, 1, 2, 3, 4, 5];
const DIVIDER_ICONS: Partial<Record<string, IconName>> = {
  batter: 'baseball-outline',
  pitcher: 'baseball',
};

/** Narrows the players down to one kind of line. */
export function WagerTypeHorizontalSelector({ playerId, ...props }: SelectorProps) {
  return playerId ? <ChipsOfPlayer {...props} playerId={playerId} /> : <Chips {...props} />;
}

function ChipsOfPlayer({ playerId, ...props }: SelectorProps & { playerId: string }) {
  const { data } = PicksService.Hooks.useAvailableWagerTypesForPlayer(
    props.sport,
    playerId,
    props.gameId ?? '',
  );
  return <Chips {...props} isOfPlayer offered={data} />;
}

interface ChipsProps extends Omit<SelectorProps, 'playerId'> {
  isOfPlayer?: boolean;
  offered?: readonly string[];
}

function Chips({ sport, selectedWagerType, onSelectWagerType, ...props }: ChipsProps) {
  const styles = themed.useThemedStyles();
  const { isLimited } = useBoardPlace();
  const { row: strip, reveal } = useStartAtChosen();
  const isRunning = props.gameStatus === 'in_game';
  const chips = listWagerChips({
    sport,
    offered: props.offered,
    isPlaceLimited: isLimited,
    hasAll: !props.hideAllFilter && !(sport === 'nba' && isRunning),
    hasDividers: sport === 'mlb' && !props.isOfPlayer,
  });

  const first = chips[0]?.value;
  const chooseFirst = useEffectEvent(() => {
    const isOffered = chips.some(({ value }) => value === selectedWagerType);
    if (!isOffered && first) onSelectWagerType(first);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another row begins anew
  useEffect(() => chooseFirst(), [first, selectedWagerType]);
  useDidUpdateEffect(() => strip.current?.scrollTo({ x: 0, animated: false }), [sport]);

  const select = (value: string) => {
    const stat_type = value === ALL_WAGERS && !isRunning ? 'HOT' : value;
    AnalyticsTracker.trackDFSTapStatSelector({ sport, stat_type });
    onSelectWagerType(value);
  };

  if (props.isLoading) {
    return (
      <View style={[styles.row, props.contentContainerStyle]}>
        {PLACEHOLDERS.map((number) => (
          <ShimmerPlaceholder
            borderRadius={16}
            height={WAGER_TYPE_SELECTOR_HEIGHT}
            key={`wager-placeholder-${number}`}
            style={styles.placeholder}
            width={80}
          />
        ))}
      </View>
    );
  }
  return (
    <NavigationGestureView allowed={[]}>
      <ScrollView
        contentContainerStyle={[styles.row, props.contentContainerStyle]}
        horizontal
        keyboardShouldPersistTaps="handled"
        ref={strip}
        showsHorizontalScrollIndicator={false}
      >
        <View aria-label="Kind of line" role="radiogroup" style={styles.group}>
          {chips.map(({ value, divider }) => (
            <View
              key={value}
              onLayout={value === selectedWagerType ? reveal : undefined}
              style={styles.group}
            >
              {divider && <Divider kind={divider} />}
              <WagerChipView
                isRunning={isRunning}
                isSelected={value === (selectedWagerType || first)}
                onPress={() => select(value)}
                sport={sport}
                value={value}
              />
            </View>
          ))}
        </View>
      </ScrollView>
    </NavigationGestureView>
  );
}

interface WagerChipViewProps {
  value: string;
  sport: string;
  isSelected: boolean;
  isRunning: boolean;
  onPress: () => void;
}

function WagerChipView({ value, sport, isSelected, isRunning, onPress }: WagerChipViewProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const isHot = value === ALL_WAGERS && !isRunning;
  const text = value === ALL_WAGERS ? 'ALL' : getShortLabelFromWagerType(sport, value);
  return (
    <Chip gameType="lounge" onPress={onPress} selected={isSelected} text={text.toUpperCase()}>
      {isHot && (
        <View style={styles.hot}>
          <Icon color={theme.orange} name="flame" size={16} />
          <AppText style={styles.label}>HOT</AppText>
        </View>
      )}
    </Chip>
  );
}

function Divider({ kind }: { kind: NonNullable<WagerChip['divider']> }) {
  const { gray400, secondaryText } = useAppTheme();
  const styles = themed.useThemedStyles();
  const icon = DIVIDER_ICONS[kind];
  return (
    <>
      <View style={styles.line}>
        <View style={[styles.dashes, { borderColor: gray400 }]} />
      </View>
      {icon && <Icon color={secondaryText} name={icon} size={16} />}
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  placeholder: { backgroundColor: theme.backgroundCard },
  hot: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { ...Fonts.Styles.Menu, color: theme.primaryText },
  line: { width: 1, height: 24, overflow: 'hidden' },
  dashes: { flex: 1, width: 3, borderWidth: 1, borderStyle: 'dashed' },
}));
