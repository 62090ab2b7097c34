import { type Answered, type field, sendQuery } from '@/core/api';
import type { ById } from '@/utils/records';

/** One request with a field for each player. Its answer has those whose field answered. */
export async function askForEach<Answer>(
  name: string,
  playerIds: readonly string[],
  fieldOf: (playerId: string) => ReturnType<typeof field<Answer>>,
): Promise<Answered<ById<Answer>>> {
  const fields = Object.fromEntries(playerIds.map((id) => [id, fieldOf(id)]));
  const { data = {}, ...failure } = await sendQuery(name, fields);
  const answered = Object.entries(data).filter(([, answer]) => answer !== undefined);
  return { ...failure, data: Object.fromEntries(answered) as ById<Answer> };
}
