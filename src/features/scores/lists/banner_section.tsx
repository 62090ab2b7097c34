/*
 * Draws a section header with a column of game banners under it. The games first go through
 * useCalmOrder, and its touch handlers sit on the view around the banners, so their order holds
 * while a finger is down there.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScoreService } from '@/core/services';
import type { Game } from '@/state/score';
import { ScoreItemBanner } from '../items/score_item_banner';
import { ScoreSectionHeader } from './score_section_header';
import { useCalmOrder } from './use_calm_order';

const { getFullyQualifiedIdFromScore } = ScoreService.Identify;

interface BannerSectionProps extends ComponentProps<typeof ScoreSectionHeader> {
  games: readonly Game[];
}

/** A few games of any sport under one header. Without games there is nothing. */
export function BannerSection({ games: given, style, ...header }: BannerSectionProps) {
  const [games, touches] = useCalmOrder(given);
  // Stands after the hook, because hooks must run alike in each render, with games or without.
  if (games.length === 0) return null;
  return (
    <View style={style}>
      <ScoreSectionHeader {...header} />
      <View {...touches} style={styles.banners}>
        {games.map((game) => (
          <ScoreItemBanner key={getFullyQualifiedIdFromScore(game)} score={game} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ banners: { gap: 8 } });
