/*
 * Renders a compact banner with a highlighted line, either of one given player or of a roster.
 * Both entrances first ask whether picks are there in the user's leagues, then load the line and
 * hand it to the same banner. For a roster, the player is only known from the line itself. A press
 * is tracked and then opens the player's lines, by navigation or in a modal whose state the banner
 * keeps.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getFlattenedLineGroupInfo } from '@/rules/picks';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { PicksService } from '../lines/picks_service';
import type { HighlightedLine } from '../lines/popular_lines';
import { OutcomeTriangle } from '../outcome_triangle';
import {
  openPlayerProjection,
  trackUpsell,
  type UpsellProps,
  useHasPicksInLeagues,
} from './highlighted_line';
import { LineGameText } from './line_game_text';
import { PicksPlayerProjectionMultipleModal } from './picks_player_projection_modal';

interface ForPlayerProps extends UpsellProps {
  playerId: string;
  position?: string | null;
  /**
   * Takes precedence over the team in the store, which is used only when this is null or left out.
   */
  team?: string | null;
  /** The banner stands in a sheet, above which the lines then open. */
  useMultipleModal?: boolean;
}

/** A player's main line, on his card. */
export function PicksProjectionBannerForPlayer(props: ForPlayerProps) {
  // The check stands in a component of its own because hooks can't be called under a condition: as
  // long as it fails, OfPlayer isn't mounted and its line isn't asked for.
  return useHasPicksInLeagues() ? <OfPlayer {...props} /> : null;
}

/**
 * Takes position out of the props, as it only serves to find the line and the banner has no use
 * for it.
 */
function OfPlayer({ position, ...props }: ForPlayerProps) {
  const line = PicksService.Hooks.useHighlightedLineForPlayer({
    ...props,
    seasonType: props.seasonType ?? 'regular',
    position: position ?? undefined,
  }).data;
  // Until a valid line is there the banner takes no room at all, so there is no loading state.
  return line.isValid ? <ProjectionBanner {...props} highlightedLine={line} /> : null;
}

interface ForRosterProps extends UpsellProps {
  leagueId: string;
  rosterId: number;
}

/** The line that most have picked among a team's players. */
export function PicksProjectionBannerForRoster(props: ForRosterProps) {
  return useHasPicksInLeagues() ? <OfRoster {...props} /> : null;
}

function OfRoster({ rosterId, ...props }: ForRosterProps) {
  const line = PicksService.Hooks.useHighlightedLineForRoster({
    ...props,
    rosterId,
    seasonType: props.seasonType ?? 'regular',
  }).data;
  // The subject of the line is the player to show. Without a line group there is no id, and so no
  // banner.
  const playerId = line.lineGroup && getFlattenedLineGroupInfo(line.lineGroup).subjectId;
  return playerId ? (
    <ProjectionBanner {...props} highlightedLine={line} playerId={playerId} />
  ) : null;
}

/**
 * What both entrances have in common once the line is found; for a roster the playerId is filled
 * in from that line.
 */
type BannerProps = Omit<ForPlayerProps, 'position'> & { highlightedLine: HighlightedLine };

function ProjectionBanner(props: BannerProps) {
  // What stays in params goes unchanged to the navigation or the modal, so anything meant for the
  // banner's looks has to be taken out here.
  const { highlightedLine, useMultipleModal, style, team: givenTeam, ...params } = props;
  const { playerId, sport } = params;
  const styles = themed.useThemedStyles();
  const { lilac, backgroundCard } = useAppTheme();
  // Matters only with useMultipleModal; otherwise the modal isn't rendered and this stays false.
  const [isOpen, setIsOpen] = useState(false);
  const player = useAppSelector((state) => state.player.playerInfoMap[sport]?.[playerId]);
  const team = givenTeam ?? player?.team ?? undefined;
  // A percentage of 0 or none at all hides the share on the right. The double negation below
  // matters, since a bare 0 outside a text element is an error in React Native. Otherwise it is
  // rounded, so 57.6 shows as 58%.
  const { value, stat, percentage, isOver } = highlightedLine.pickInfo;
  // Tracking comes first, so the press is recorded the same way whichever of the two ways opens
  // the lines.
  const press = () => {
    trackUpsell(params.source, highlightedLine);
    if (useMultipleModal) setIsOpen(true);
    else openPlayerProjection(params);
  };
  return (
    <>
      <Touchable accessibilityHint="Opens his lines" onPress={press} style={[styles.banner, style]}>
        <PlayerImage
          hideTeamLogo
          number={player?.number ?? undefined}
          playerId={playerId}
          sport={sport}
          team={team}
          usePhoto
          width={40}
        />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Icon color={toLegible(lilac, backgroundCard)} name="flash" size={12} />
            <AppText numberOfLines={1} style={styles.value}>
              {value}
              <AppText inheritStyles style={styles.stat}>{` ${stat?.toUpperCase()}`}</AppText>
            </AppText>
          </View>
          <LineGameText
            gameId={highlightedLine.lineGroup?.game_id ?? ''}
            sport={sport}
            style={styles.detail}
            team={team}
          />
        </View>
        {!!percentage && (
          <View style={styles.share}>
            <View style={styles.title}>
              <OutcomeTriangle
                color={toLegible(lilac, backgroundCard)}
                height={10}
                outcome={isOver ? 'over' : 'under'}
                width={13}
              />
              <AppText style={styles.value}>{`${Math.round(percentage)}%`}</AppText>
            </View>
            <AppText style={styles.detail}>{`pick ${isOver ? 'more' : 'less'}`}</AppText>
          </View>
        )}
      </Touchable>
      {useMultipleModal && (
        <PicksPlayerProjectionMultipleModal
          {...params}
          onClose={() => setIsOpen(false)}
          visible={isOpen}
        />
      )}
    </>
  );
}

/**
 * The banner has a fixed height, so its texts are kept to one line: flex with a minWidth of 0 lets
 * the middle column get narrower than its content, and a long stat is cut off before it can push
 * the share out.
 */
const themed = createThemedStyleSheet((theme) => ({
  banner: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  texts: { flex: 1, minWidth: 0 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  value: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 16,
    lineHeight: 21,
    fontVariant: ['tabular-nums'],
    flexShrink: 1,
    color: theme.primaryText,
  },
  stat: { fontSize: 11, color: theme.secondaryText },
  detail: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  share: { alignItems: 'flex-end' },
}));
