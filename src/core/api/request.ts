import { Duration } from '@/utils/duration';
import { shareRuns, takeTurns } from '@/utils/take_turns';
import type { AddressOptions } from './addresses';
import { NETWORK_ERROR, toReadable } from './failures';
import { graphql, noAnswerTo, type Variables } from './graphql';
import { apiHooks } from './hooks';
import { type Argument, type RootField, type WireTypeOf, writeOperation } from './operation_text';
import {
  type RequestSettings as HttpSettings,
  requestTimeLimits,
  watchForAbandonment,
} from './request_client';
import type { AnyBody, Failure } from './types';

/** The answer to a request: `data` is what the field answered, `errors` are texts to show. */
export interface Answered<Answer> extends Partial<Failure> {
  data?: Answer;
  /** Of a change: when its request left, by `performance.now()`. */
  leftAt?: number;
}

export type Fields = Record<string, RootField>;

/** The answers under the caller's own keys. */
export type FieldAnswers<Given extends Fields> = {
  [Key in keyof Given]?: Given[Key] extends RootField<infer Answer> ? Answer : never;
};

/** An operation that is ready to be sent and to have its answer read. */
export interface PreparedOperation<Answers> {
  text: string;
  variables: Variables;
  /** Whether each field has its answer, which may be null. */
  isAnswered(data: AnyBody): boolean;
  readAnswers(data: AnyBody): Answers;
}

function prepare<Given extends Fields>(
  kind: 'query' | 'mutation',
  name: string,
  fields: Given,
): PreparedOperation<FieldAnswers<Given>> {
  const keys = Object.keys(fields);
  const { text, variables, answerKeys } = writeOperation(kind, name, Object.values(fields));
  const readAnswers = (data: AnyBody) =>
    Object.fromEntries(
      keys.map((key, index) => [key, data?.[answerKeys[index]] ?? undefined]),
    ) as FieldAnswers<Given>;
  const isAnswered = (data: AnyBody) => !!data && answerKeys.every((key) => key in data);
  return { text, variables, isAnswered, readAnswers };
}

async function send<Answers>(
  { text, variables, isAnswered, readAnswers }: PreparedOperation<Answers>,
  options?: AddressOptions & HttpSettings,
): Promise<Answered<Answers>> {
  const answer = await graphql(text, variables, options);
  const { data, errors, errors_with_code, isLost } = toReadable(answer);
  if (!errors && !isAnswered(data)) return noAnswerTo(text);
  return { data: data ? readAnswers(data) : undefined, errors, errors_with_code, isLost };
}

type ArgumentTypes<Args> = { readonly [Name in keyof Args]-?: WireTypeOf<Args[Name]> };

type RequestOptions = AddressOptions & Pick<HttpSettings, 'timeout'>;

type Request<Args, Answer> = (
  // A request without arguments is called without any.
  ...call: Record<string, never> extends Args
    ? [args?: Args, options?: RequestOptions]
    : [args: Args, options?: RequestOptions]
) => Promise<Answered<Answer>>;

interface RequestSettings {
  /** The operation's name, where it is not that of its field. */
  name?: string;
}

interface ChangeSettings<Args> extends RequestSettings {
  /**
   * Names the record that is changed, where it is not told by the field and the ids among the
   * arguments: what is switched on and off by two fields, say. Without a name the change waits for
   * nothing.
   */
  record?: (args: Args) => string | undefined;
  /**
   * For what would do harm if it arrived after it was given up: an older lineup would undo the newer
   * one. It has minutes to be answered, and the user hears that it takes long.
   */
  isPatient?: boolean;
  /**
   * For what would be refused as done already, such as a removal. Whoever asks for it again while it
   * is on its way gets the same answer.
   */
  isShared?: boolean;
  /**
   * It makes something new, or moves money: only `makeOnce` may send it. It waits for no other, and is
   * as patient.
   */
  needsMakeOnce?: boolean;
}

const createRequest =
  <Args extends object, Answer>(
    kind: 'query' | 'mutation',
    fieldName: string,
    types: ArgumentTypes<Args>,
    selection?: string,
    name = fieldName,
  ) =>
  async (values?: Args, options?: AddressOptions & HttpSettings): Promise<Answered<Answer>> => {
    const args = Object.entries(types).map(([argument, type]) => [
      argument,
      [type, values?.[argument as keyof Args]],
    ]);
    const answer = field<Answer>(fieldName, Object.fromEntries(args), selection);
    const { data, ...failure } = await send(prepare(kind, name, { answer }), options);
    return { ...failure, data: data?.answer };
  };

/**
 * A request to the server, written as the table that it is. Arguments that are undefined are
 * neither declared nor sent; a field that answers with a plain value has no selection.
 *
 *     const getLegs = query<{ league_id: string; round: number }, Matchup[]>(
 *       'matchup_legs', { league_id: 'String!', round: 'Int!' }, 'roster_id points starters');
 *     const { data = [], errors } = await getLegs({ league_id: leagueId, round: 5 });
 */
export const query = <Args extends object, Answer>(
  fieldName: string,
  types: ArgumentTypes<Args>,
  selection?: string,
  { name }: RequestSettings = {},
): Request<Args, Answer> => createRequest<Args, Answer>('query', fieldName, types, selection, name);

const takeTurn = takeTurns();
const share = shareRuns();

let isSendingOnce = false;

/** Lets `send` ask at once for what needs `makeOnce`. Others use it where the server makes only one. */
export function sendingOnce<Result>(send: () => Result): Result {
  isSendingOnce = true;
  try {
    return send();
  } finally {
    isSendingOnce = false;
  }
}

/** How long a patient user waits before he wonders. */
const LONG_WAIT = Duration.seconds(10);

async function sendPatiently<Answer>(
  ask: (settings: HttpSettings) => Promise<Answer>,
): Promise<Answer> {
  const timer = setTimeout(() => apiHooks.onLongWait(), LONG_WAIT);
  return ask({ timeout: requestTimeLimits.patient }).finally(() => clearTimeout(timer));
}

const joinIds = (args: object) =>
  Object.entries(args).flatMap(([name, value]) => (name.endsWith('_id') ? value : []));

/**
 * Like `query`, for a request that changes something. Changes of one record leave in turn, each
 * after the answer to the one before it: so the last one holds.
 */
export function mutation<Args extends object, Answer>(
  fieldName: string,
  types: ArgumentTypes<Args>,
  selection?: string,
  {
    name,
    needsMakeOnce,
    record = (args) => (needsMakeOnce ? undefined : [fieldName, ...joinIds(args)].join('/')),
    isPatient = needsMakeOnce,
    isShared,
  }: ChangeSettings<Args> = {},
): Request<Args, Answer> {
  const ask = createRequest<Args, Answer>('mutation', fieldName, types, selection, name);
  return async (values?: Args, address?: AddressOptions) => {
    if (needsMakeOnce && !isSendingOnce) throw new Error(`${fieldName} is not sent by makeOnce`);
    const options = { ...address, outlastsPage: true };
    const isAbandoned = watchForAbandonment();
    const leave = async (): Promise<Answered<Answer>> => {
      if (isAbandoned()) return { errors: [NETWORK_ERROR] };
      const leftAt = performance.now();
      const answer = isPatient
        ? sendPatiently((settings) => ask(values, { ...options, ...settings }))
        : ask(values, options);
      const { data, ...failure } = await answer;
      // Whatever was made has a record. Without one nobody knows whether there is any.
      const isLost = needsMakeOnce && !failure.errors && !Object.keys(data ?? {}).length;
      return isLost ? { errors: [NETWORK_ERROR], isLost, leftAt } : { data, ...failure, leftAt };
    };
    const changed = record(values ?? ({} as Args));
    const change = () => (changed ? takeTurn(changed, leave) : leave());
    return isShared ? share([fieldName, JSON.stringify(values)].join(), change) : change();
  };
}

/** One of several root fields of a request: its name, its arguments as [type, value], its selection. */
export const field = <Answer>(
  name: string,
  args: Readonly<Record<string, Argument>> = {},
  selection?: string,
): RootField<Answer> => ({ name, args, selection });

/** A query of one or more root fields, for `cachedQuery`. */
export const prepareQuery = <Given extends Fields>(name: string, fields: Given) =>
  prepare('query', name, fields);

/**
 * Asks for several fields in one request and gives their answers under the caller's keys.
 *
 *     const legs = (round: number) => field<Matchup[]>('matchup_legs', { round: ['Int!', round] }, LEG);
 *     const { data, errors } = await sendQuery('two_rounds', { now: legs(5), next: legs(6) });
 */
export async function sendQuery<Given extends Fields>(
  name: string,
  fields: Given,
  options?: AddressOptions,
): Promise<Answered<FieldAnswers<Given>>> {
  if (Object.keys(fields).length === 0) return { data: {} };
  return send(prepareQuery(name, fields), options);
}
