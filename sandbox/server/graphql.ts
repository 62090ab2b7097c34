/*
 * Answers GraphQL requests from one schema that is put together from the domains' texts and
 * resolvers. A request is parsed, validated, held against the planned faults and only then
 * executed, so a mistake or an ordered refusal stops it before any resolver runs. Errors become
 * part of the answer, and the gravest of them sets its status. Faults that leave no proper answer
 * are thrown to the caller instead.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  buildSchema,
  type DocumentNode,
  type ExecutionResult,
  execute,
  GraphQLError,
  GraphQLInt,
  GraphQLScalarType,
  type GraphQLSchema,
  isObjectType,
  Kind,
  parse,
  validate,
} from 'graphql';
import { type Context, type Domain, Refusal, type Resolver, requireUser } from '../domain';
import { AnswerLost, type Fault, type Faults } from './faults';

/**
 * Query and Mutation are declared here without fields, so a domain's text has to extend them; to
 * declare them again would be an error.
 */
const BASE_SCHEMA = `
  "Any JSON value."
  scalar JSON
  "A record; as an argument, the JSON text of one."
  scalar Map
  "An id, as a text."
  scalar Snowflake
  type Query
  type Mutation
`;

export interface GraphQLRequest {
  query?: string;
  operationName?: string | null;
  variables?: Record<string, unknown> | null;
}

export interface GraphQLAnswer {
  status: number;
  body: object;
}

/** Resolvers know their world by the request's context, so all worlds share what takes long to build. */
const SCHEMAS = new WeakMap<Domain[], GraphQLSchema>();

/**
 * The schema is kept by the identity of the array: another array with the same domains builds its
 * own. The faults belong to this call.
 */
export function createGraphQL(domains: Domain[], faults: Faults) {
  const schema = SCHEMAS.get(domains) ?? buildDomainSchema(domains);
  SCHEMAS.set(domains, schema);

  return async (request: GraphQLRequest, context: Context): Promise<GraphQLAnswer> => {
    let document: DocumentNode;
    try {
      // A missing query is parsed as an empty text, which is a syntax error and is answered as
      // one.
      document = parse(request.query ?? '');
    } catch (error) {
      return answerWith({ errors: [error as GraphQLError] });
    }
    const mistakes = validate(schema, document);
    if (mistakes.length > 0) return answerWith({ errors: mistakes });

    let loss: Fault | undefined;
    try {
      // An ordered "lose" is only returned here, and takes effect after the execution.
      loss = await faults.meet(namesIn(document));
    } catch (error) {
      // Dropped and EmptyAnswer pass through to the caller, as they are no GraphQL answers.
      if (!(error instanceof Refusal)) throw error;
      return answerWith({ errors: [new GraphQLError(error.message, { originalError: error })] });
    }
    const result = await execute({
      schema,
      document,
      operationName: request.operationName,
      variableValues: request.variables,
      contextValue: context,
    });
    // By now the mutations have done their work; only the answer is replaced or lost.
    if (loss?.answer) return { status: 200, body: loss.answer };
    if (loss) throw new AnswerLost();
    return answerWith(result);
  };
}

/**
 * Data that was found stays beside the errors. With statuses of 200 and 500 among them, the whole
 * answer gets 500.
 */
function answerWith({ data = null, errors }: ExecutionResult): GraphQLAnswer {
  if (!errors) return { status: 200, body: { data } };
  return {
    status: Math.max(...errors.map(statusOf)),
    body: { data, errors: errors.map(describe) },
  };
}

export function buildDomainSchema(domains: Domain[]): GraphQLSchema {
  // A domain without resolvers needs no schema file, as none is read for it.
  const texts = domains.flatMap(({ directory, resolvers }) =>
    Object.keys(resolvers).length ? readFileSync(join(directory, 'schema.graphql'), 'utf8') : [],
  );
  const schema = buildSchema([BASE_SCHEMA, ...texts].join('\n'));
  const map = schema.getType('Map');
  if (map instanceof GraphQLScalarType) map.parseValue = parseMap;
  // This is the library's one shared Int, so the change holds for every schema in the process.
  GraphQLInt.parseValue = parseInteger;

  // Goes by the field's name alone: a name listed here is open in Query and in Mutation alike.
  const publicFields = new Set(domains.flatMap((domain) => domain.publicFields ?? []));
  for (const { resolvers } of domains) {
    for (const [typeName, fields] of Object.entries(resolvers)) {
      const isRoot = typeName === 'Query' || typeName === 'Mutation';
      for (const [fieldName, resolver] of Object.entries(fields)) {
        // Fields of other types need no check of their own, as they are reached through a root
        // field.
        const needsSignIn = isRoot && !publicFields.has(fieldName);
        const field = fieldOf(schema, typeName, fieldName);
        if (field.resolve)
          throw new Error(`The resolver "${typeName}.${fieldName}" is declared twice.`);
        field.resolve = needsSignIn ? forSignedIn(resolver) : resolver;
      }
    }
  }
  // Without a resolver, the library would read a property of the missing root value and answer
  // null, so a forgotten one is reported at the start.
  for (const rootType of [schema.getQueryType(), schema.getMutationType()]) {
    const silent = Object.values(rootType?.getFields() ?? {}).find(({ resolve }) => !resolve);
    if (silent) throw new Error(`Nothing answers ${rootType}.${silent.name}.`);
  }
  return schema;
}

function fieldOf(schema: GraphQLSchema, typeName: string, fieldName: string) {
  const type = schema.getType(typeName);
  const field = isObjectType(type) ? type.getFields()[fieldName] : undefined;
  if (!field) throw new Error(`The schema has no field ${typeName}.${fieldName}.`);
  return field;
}

function forSignedIn(resolver: Resolver): Resolver {
  return (parent, args, context) => {
    // The result is not used: only by throwing does this keep the resolver from running.
    requireUser(context);
    return resolver(parent, args, context);
  };
}

/**
 * Takes '{"a":1}' or a record that is already parsed; "[1]", "null" and "5" are refused.
 */
function parseMap(value: unknown): object {
  try {
    const record: unknown = typeof value === 'string' ? JSON.parse(value) : value;
    if (record && typeof record === 'object' && !Array.isArray(record)) return record;
  } catch {
    // Refused below, like a text that holds something other than a record.
  }
  throw new GraphQLError('A Map is the JSON text of a record.');
}

/** The platform takes times in milliseconds, for which the standard's 32 bits are too few. */
function parseInteger(value: unknown): number {
  // 1700000000000 passes, while 2.5 and the text "5" do not.
  if (Number.isSafeInteger(value)) return value as number;
  throw new GraphQLError(`This is no whole number: ${JSON.stringify(value)}.`);
}

/** The names by which a fault can be ordered: of the operation and of its root fields. */
function namesIn(document: DocumentNode): string[] {
  // "query Feed { me games }" gives Feed, me and games. An alias doesn't count, nor do fields that
  // a fragment brings in at the root. Every operation in the document is counted, even one that
  // isn't run.
  return document.definitions.flatMap((definition) => {
    if (definition.kind !== Kind.OPERATION_DEFINITION) return [];
    const fields = definition.selectionSet.selections.flatMap((selection) =>
      selection.kind === Kind.FIELD ? [selection.name.value] : [],
    );
    return definition.name ? [definition.name.value, ...fields] : fields;
  });
}

/** What fails before any field is reached, such as a variable of the wrong type, is the caller's. */
const isOurFault = ({ originalError, path }: GraphQLError) =>
  Boolean(originalError && path && !(originalError instanceof Refusal));

/** A plain refusal is an answer like any other; a lost session and our own faults are not. */
function statusOf(error: GraphQLError): number {
  if (isOurFault(error)) return 500;
  const { originalError } = error;
  // Syntax and validation errors carry no Refusal, so they too are answered with 200.
  if (!(originalError instanceof Refusal) || originalError.status === 400) return 200;
  return originalError.status;
}

function describe(error: GraphQLError) {
  const { originalError, message, path } = error;
  // The caller gets the message alone, so the stack of our own fault is kept in the console.
  if (isOurFault(error)) console.error(originalError);
  const code = originalError instanceof Refusal ? originalError.code : 'invalid_request';
  return { message, code, path };
}
