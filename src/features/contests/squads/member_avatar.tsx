import type { LeagueUser } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { useAppTheme } from '@/ui/theme';

/** Somebody of a squad, in its ring of two colours. */
export function MemberAvatar({ member, width = 40 }: { member: LeagueUser; width?: number }) {
  const { lilac, mint } = useAppTheme();
  return (
    <Avatar
      avatar={member.avatar}
      borderColors={[lilac, mint]}
      displayName={member.display_name}
      useGradient
      width={width}
    />
  );
}
