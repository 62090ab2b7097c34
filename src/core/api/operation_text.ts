import type { Variables } from './graphql';

type Required<Type extends string> = Type | `${Type}!`;
type List<Type extends string> = Required<`[${Required<Type>}]`>;
type Nothing = null | undefined;

/** An entry of the address book, with at least one address. */
export interface ContactInfo {
  name?: string;
  phone?: string | null;
  email?: string | null;
}

/** Where a payment or an entry is made. A region that was not measured has no coordinates. */
export interface Location {
  /** A region's code, such as "CO". */
  region: string;
  country: string;
  latitude?: number | null;
  longitude?: number | null;
}

export interface PaymentMethodInput {
  label: string;
  name: string;
  provider: string;
  type: string;
}

export interface BankInfoInput {
  account_number: string;
  routing_number: string;
}

/** For withdrawals that staff carry out. */
export interface OfflineWithdrawalAchInfo extends BankInfoInput {
  name_on_account: string;
  bank_name: string;
}

export interface OfflineWithdrawalPaperCheckInfo {
  address1: string;
  address2?: string;
  city: string;
  state: string;
  zip: string;
}

interface InputRecords {
  ContactInfo: ContactInfo;
  Location: Location;
  PaymentMethodInput: PaymentMethodInput;
  BankInfoInput: BankInfoInput;
  OfflineWithdrawalAchInfo: OfflineWithdrawalAchInfo;
  OfflineWithdrawalPaperCheckInfo: OfflineWithdrawalPaperCheckInfo;
}

type RecordArgument = {
  [Name in keyof InputRecords]: readonly [Required<Name>, InputRecords[Name] | Nothing];
}[keyof InputRecords];

/** An argument as [the server's type, value]. A `Map` is given as a record, and travels as JSON. */
export type Argument =
  | readonly [Required<'String' | 'Snowflake'>, string | Nothing]
  | readonly [Required<'Int' | 'Float'>, number | Nothing]
  | readonly [Required<'Boolean'>, boolean | Nothing]
  | readonly [Required<'Map'>, object | Nothing]
  | RecordArgument
  | readonly [List<'ContactInfo'>, readonly ContactInfo[] | Nothing]
  | readonly ['CheckResponsibleGamingLimitInput', readonly { identifier: string; amount: number }[]]
  | readonly [List<'String'>, readonly string[] | Nothing]
  | readonly [List<'Int' | 'Float'>, readonly number[] | Nothing];

type WireType = Argument[0];

/** The server's types that a value of this kind may travel as. */
export type WireTypeOf<Value, Row = Argument> = Row extends readonly [infer Type, infer Held]
  ? [Value] extends [Held]
    ? Type
    : never
  : never;

/** One root field of an operation. */
export interface RootField<Answer = unknown> {
  name: string;
  args: Readonly<Record<string, Argument>>;
  selection?: string;
  /** Never set: carries the type of the answer. */
  answer?: Answer;
}

export interface OperationText {
  text: string;
  variables: Variables;
  /** Where the answer to each field stands in the answer's `data`, in the order of the fields. */
  answerKeys: string[];
}

const encodeValue = ([type, value]: Argument) =>
  type.startsWith('Map') && value ? JSON.stringify(value) : value;

/** The variables of an operation. Fields that give the same value for an argument share one. */
class VariableTable {
  readonly values: Variables = {};
  private readonly types: Record<string, WireType> = {};

  add(argumentName: string, argument: Argument): string {
    const [type] = argument;
    const value = encodeValue(argument);
    let name = argumentName;
    for (let number = 1; !this.admits(name, type, value); number++) {
      name = `${argumentName}_${number}`;
    }
    this.values[name] = value;
    this.types[name] = type;
    return name;
  }

  private admits(name: string, type: WireType, value: unknown): boolean {
    return !(name in this.types) || (this.types[name] === type && this.values[name] === value);
  }

  get declaration(): string {
    const declared = Object.entries(this.types).map(([name, type]) => `$${name}: ${type}`);
    return declared.length > 0 ? `(${declared.join(', ')})` : '';
  }
}

function writeField({ name, args, selection }: RootField, variables: VariableTable): string {
  const given = Object.entries(args)
    .filter(([, [, value]]) => value !== undefined)
    .map(([argumentName, argument]) => {
      const variable = variables.add(argumentName, argument);
      return `${argumentName}: $${variable}`;
    });
  const argumentText = given.length > 0 ? `(${given.join(', ')})` : '';
  return `${name}${argumentText}${selection ? ` { ${selection} }` : ''}`;
}

/**
 * Writes an operation. Every value becomes a variable, and several fields get aliases by their
 * position, so that nothing from outside ever stands in the text.
 */
export function writeOperation(
  kind: 'query' | 'mutation',
  name: string,
  fields: readonly RootField[],
): OperationText {
  const variables = new VariableTable();
  const [first] = fields;
  const answerKeys = fields.length === 1 ? [first.name] : fields.map((_, index) => `p${index}`);
  const lines = fields.map((field, index) => {
    const alias = fields.length === 1 ? '' : `${answerKeys[index]}: `;
    return `  ${alias}${writeField(field, variables)}`;
  });
  const text = `${kind} ${name}${variables.declaration} {\n${lines.join('\n')}\n}`;
  return { text, variables: variables.values, answerKeys };
}
