/*
 * Adapts the card's shared values to the props of its tabs.
 */
import type { CardValues } from '../card_values';
import { RecentNews, useReadNews } from '../summary/recent_news';
import { LolPlayerChampionsTab } from './lol_player_champions_tab';
import { LolPlayerSummary } from './lol_player_summary';

/**
 * The tabs know the displayed season as `season`, so it is renamed here.
 */
const toSeasons = ({ playerId, sport, leagueId, displaySeason, previousSeason }: CardValues) => ({
  ...{ playerId, sport, leagueId, previousSeason },
  season: displaySeason,
});

export function LolSummaryTab(card: CardValues) {
  // Called for its side effect alone; the news tab also uses the flag it returns.
  useReadNews(card.sport, card.playerId);
  return <LolPlayerSummary {...toSeasons(card)} />;
}

export const LolChampionsTab = (card: CardValues) => <LolPlayerChampionsTab {...toSeasons(card)} />;

export function LolNewsTab({ sport, playerId }: CardValues) {
  const hasPlayerNewsUnread = useReadNews(sport, playerId);
  return <RecentNews sport={sport} playerId={playerId} hasPlayerNewsUnread={hasPlayerNewsUnread} />;
}
