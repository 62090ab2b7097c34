import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { DOMAINS } from '@sandbox/domains';
import { buildDomainSchema } from '@sandbox/server/graphql';
import { prepareQuery, sendingOnce } from '@/core/api';
import { requireOnce } from '@/test/require_once';

// A schema is only understood by the copy of the library that made it.
const { parse, validate }: typeof import('graphql') = requireOnce('graphql');

/** What the sandbox does not answer yet, in its own words. Best kept empty. */
const UNANSWERED: string[] = [];

const mockTexts: string[] = [];

jest.mock('@/core/api/graphql', () => ({
  graphql: async (text: string) => {
    mockTexts.push(text);
    return { errors: [] };
  },
}));

/** Stands for any argument: it has every member, so that a request declares all its variables. */
const anything: object = new Proxy({}, { get: () => 'any' });

/** By their names: a `…Request` sends itself, a `…Field` or a table `…Fields` is put into a query. */
async function writeText(name: string, member: CallableFunction): Promise<void> {
  if (name.endsWith('Request')) await sendingOnce(() => member(anything));
  if (!/Fields?$/.test(name)) return;
  const made = member(...Array(member.length).fill(anything));
  mockTexts.push(prepareQuery(name, name.endsWith('Fields') ? made : { made }).text);
}

it('asks only what the sandbox can answer', async () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  for (const file of files.filter((path) => /(^|\/)requests(\.ts$|\/)/.test(path))) {
    const exported: Record<string, CallableFunction> = require(join(__dirname, file));
    for (const [name, member] of Object.entries(exported)) await writeText(name, member);
  }
  const schema = buildDomainSchema(DOMAINS);
  const mistakes = mockTexts.flatMap((text) => validate(schema, parse(text)));
  expect(mistakes.map(({ message }) => message)).toEqual(UNANSWERED);
  expect(mockTexts).toContainEqual(expect.stringContaining('roster_update_starters'));
});
