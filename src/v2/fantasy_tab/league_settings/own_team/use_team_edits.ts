import { useState } from 'react';
import { isBracketLeague } from '@/constants/sports';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { updateLeaguePreferences, updateRosterMetadata } from '@/state/league';
import { useLeagueValue, useMyRosterId } from '../../hooks';
import { differs } from '../form/setting_row';
import { useTeamPlayers } from './use_team_players';

const getNicknameKey = (playerId: string) => `p_nick_${playerId}`;

/**
 * The user's team in a league with a form's changes over it. A team goes by its owner's name for it;
 * in a pool, where somebody may have several brackets, each has its own.
 */
export function useTeamEdits(leagueId: string, bracketId?: number) {
  const dispatch = useAppDispatch();
  const league = useLeagueValue(leagueId, (held) => held);
  const isPool = !!league && isBracketLeague(league.sport, league.season_type);
  const ownId = useMyRosterId(leagueId);
  const rosterId = isPool ? bracketId : ownId;
  const { roster, ...team } = useTeamPlayers(leagueId, rosterId);
  const user = useAppSelector(({ auth }) => auth.user);
  const member = useAppSelector(
    (state) => state.league.usersInLeagueMap[leagueId]?.[user?.user_id ?? ''],
  );

  const bracketName = isPool ? roster?.metadata?.bracket_name : undefined;
  const storedName = bracketName || member?.metadata?.team_name || '';
  const [name = storedName, setName] = useState<string>();
  const [nicknames, setNicknames] = useState<Readonly<Record<string, string>>>({});
  const trimmed = name.trim();
  const isRenamed = trimmed !== storedName.trim();
  const teamEdits = { ...nicknames, ...(isPool && isRenamed && { bracket_name: trimmed }) };
  const isTeamChanged = differs({ ...roster?.metadata }, teamEdits);

  const save = async () => {
    const answers = await Promise.all([
      isRenamed && !isPool
        ? dispatch(updateLeaguePreferences(leagueId, { team_name: trimmed }))
        : {},
      isTeamChanged && rosterId
        ? dispatch(updateRosterMetadata(leagueId, rosterId, teamEdits))
        : {},
    ]);
    return answers.find((answer) => 'errors' in answer && answer.errors);
  };

  return {
    league,
    isPool,
    ...team,
    name,
    setName,
    longest: isPool ? 100 : 25,
    avatar: member?.metadata?.avatar || user?.avatar,
    getNickname: (playerId: string) => {
      const key = getNicknameKey(playerId);
      return nicknames[key] ?? roster?.metadata?.[key] ?? '';
    },
    setNickname: (playerId: string, nickname: string) => {
      const key = getNicknameKey(playerId);
      setNicknames((held) => ({ ...held, [key]: nickname }));
    },
    isChanged: isRenamed || isTeamChanged,
    save,
  };
}
