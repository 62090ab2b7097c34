/*
 * Shows a player's recent news and keeps track of whether it has been read. useReadNews compares
 * two times in the store and marks the news as read, and its result can be handed to RecentNews to
 * colour the icon.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { markNewsRead } from '@/features/players/news/mark_news_read';
import { PlayerNewsSection } from '@/features/players/news/player_news_section';
import { useHasBeen } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';
import { CardSection } from '../card_section';

/** Marks a player's news as read, and goes on saying whether it was unread before. */
export function useReadNews(sport: string, playerId: string): boolean {
  const dispatch = useAppDispatch();
  // A missing time counts as 0, so a player without any news is not unread, while news that was
  // never opened is.
  const hasPlayerNewsUnread = useAppSelector(
    ({ player, nativePopup }) =>
      (player.playerNewsUpdated[sport]?.[playerId] ?? 0) >
      (nativePopup.playerNewsLastRead[sport]?.[playerId] ?? 0),
  );
  // Marking the news as read can turn the flag above false again. This value remembers that it was
  // true, so the mark doesn't vanish as soon as the card opens.
  const wasUnread = useHasBeen(hasPlayerNewsUnread);
  useEffect(() => {
    if (hasPlayerNewsUnread) dispatch(markNewsRead(sport, [playerId]));
  }, [dispatch, hasPlayerNewsUnread, playerId, sport]);
  return wasUnread;
}

interface RecentNewsProps {
  sport: string;
  playerId: string;
  hasPlayerNewsUnread: boolean;
}

/**
 * Takes the flag from outside and dispatches nothing itself, so drawing the section does not mark
 * anything as read.
 */
export function RecentNews({ sport, playerId, hasPlayerNewsUnread }: RecentNewsProps) {
  const { orange, gray400 } = useAppTheme();
  const mark = <Icon color={hasPlayerNewsUnread ? orange : gray400} name="newspaper" size={14} />;
  return (
    <CardSection mark={mark} title="RECENT NEWS">
      <PlayerNewsSection playerId={playerId} sport={sport} />
    </CardSection>
  );
}
