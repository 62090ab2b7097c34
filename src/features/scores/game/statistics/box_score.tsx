import { isFootball } from '@/constants/sports';
import { TeamService } from '@/core/services';
import { describeBoxScore, type Side } from '@/rules/games';
import type { Game } from '@/state/score';
import { FixedTextSize } from '@/ui/text';
import { Section } from '../kit';
import { BoxScoreUI } from './box_score_ui';

const { useTeamsBySport } = TeamService.Hooks;
const { Container, Row, Cell, TeamAvatar, Text } = BoxScoreUI;

const SIDES: Side[] = ['away', 'home'];
const isStriped = (period: number) => period % 2 === 0;

interface BoxScoreProps {
  score?: Game;
  /** The picks game shows letters in place of emblems. */
  isPicks?: boolean;
}

/** A game's points by period. */
export function BoxScore({ score, isPicks = false }: BoxScoreProps) {
  const { data: teams } = useTeamsBySport(score?.sport ?? '', {
    enabled: isFootball(score?.sport),
  });
  const table = score && describeBoxScore(score);
  if (!table) return null;

  const { sport } = score;
  const { periods, totalLabel } = table;
  const name = (team = 'TBD') =>
    (isFootball(sport) && teams?.teamsMap[team]?.metadata?.abbr) || team;
  return (
    <Section title="Scoreboard">
      <FixedTextSize>
        <Container>
          <Row style={{ minHeight: 28 }}>
            <Cell team>
              <Text variant="header:team">Team</Text>
            </Cell>
            {periods.map((label, period) => (
              <Cell highlight={isStriped(period)} key={label || period}>
                <Text variant="header">{label}</Text>
              </Cell>
            ))}
            <Cell highlight={isStriped(periods.length)} total>
              <Text variant="header">{totalLabel}</Text>
            </Cell>
          </Row>
          {SIDES.map((side) => {
            const { team, points, total } = table[side];
            return (
              <Row highlight={side === 'away'} key={side}>
                <Cell team>
                  <TeamAvatar hideTeamLogo={isPicks} sport={sport} team={team} />
                  <Text variant="body:team">{name(team)}</Text>
                </Cell>
                {periods.map((label, period) => (
                  <Cell highlight={isStriped(period)} key={label || period}>
                    <Text variant="body">{points[period] ?? '-'}</Text>
                  </Cell>
                ))}
                <Cell highlight={isStriped(periods.length)} total>
                  <Text variant="body:total">{total ?? '-'}</Text>
                </Cell>
              </Row>
            );
          })}
        </Container>
      </FixedTextSize>
    </Section>
  );
}
