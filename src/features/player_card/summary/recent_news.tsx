import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { markNewsRead } from '@/features/players/news/mark_news_read';
import { PlayerNewsSection } from '@/features/players/news/player_news_section';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';
import { CardSection } from '../card_section';

/** Showing the news counts as reading it; the mark stays orange for as long as it is shown. */
export function RecentNews({ sport, playerId }: { sport: string; playerId: string }) {
  const dispatch = useAppDispatch();
  const { orange, gray400 } = useAppTheme();
  const hasPlayerNewsUnread = useAppSelector(
    ({ player, nativePopup }) =>
      (player.playerNewsUpdated[sport]?.[playerId] ?? 0) >
      (nativePopup.playerNewsLastRead[sport]?.[playerId] ?? 0),
  );
  const [wasUnread, setWasUnread] = useState(false);
  if (hasPlayerNewsUnread && !wasUnread) setWasUnread(true);
  useEffect(() => {
    if (hasPlayerNewsUnread) dispatch(markNewsRead(sport, [playerId]));
  }, [dispatch, hasPlayerNewsUnread, playerId, sport]);

  const mark = <Icon color={wasUnread ? orange : gray400} name="newspaper" size={14} />;
  return (
    <CardSection mark={mark} title="RECENT NEWS">
      <PlayerNewsSection playerId={playerId} sport={sport} />
    </CardSection>
  );
}
