import { formatMoney } from '@/rules/wallet/money';
import { getTransactionTitle } from '@/rules/wallet/titles';
import { dayjs } from '@/utils/dates';
import { sumBy } from '@/utils/numbers';
import { findPerson, requireRightCode } from '../accounts/contacts';
import { type Domain, Refusal, type Route, requireUser, type World } from '../domain';
import { escapeText } from '../server/markup';
import { describeEntry, hasFailed, type LedgerEntry, ledgerOf } from './ledger';
import { writePage } from './pages';

interface Statement {
  userId: string;
  start: number;
  end: number;
}

declare module '../domain' {
  interface WorldRecords {
    statements: Map<string, Statement>;
  }
}

const sumUp = (entries: readonly LedgerEntry[]) =>
  formatMoney(sumBy(entries, ({ cents }) => cents) / 100, { decimals: 'always' });

function writeRow(world: World, entry: LedgerEntry): string {
  const transaction = describeEntry(world, entry);
  const cells = [
    dayjs(entry.created).format('MM/DD/YY'),
    escapeText(getTransactionTitle(transaction)),
    formatMoney(transaction.currency_amount, { decimals: 'always' }),
  ];
  return `<tr>${cells.map((cell) => `<td>${cell}</td>`).join('')}</tr>`;
}

function showStatement(world: World, { userId, start, end }: Statement) {
  const entries = ledgerOf(world, userId).filter((entry) => !hasFailed(entry));
  const before = entries.filter(({ created }) => created < start);
  const within = entries.filter(({ created }) => created >= start && created <= end);
  const [from, to] = [start, end].map((time) => dayjs(time).format('MM/DD/YY'));
  return writePage(
    'Statement',
    `<h1>Statement</h1>${from} - ${to}<table style="width:100%;margin-top:24px">
<tr><td><td>Balance before<td>${sumUp(before)}</tr>
${within.map((entry) => writeRow(world, entry)).join('\n')}
<tr><td><td><b>Balance after</b><td><b>${sumUp([...before, ...within])}</b></tr></table>`,
  );
}

export const statementRoutes: Record<string, Route> = {
  '/statements/:id'({ params }, { world }) {
    const statement = world.statements.get(params.id);
    return statement && showStatement(world, statement);
  },
};

export const statementResolvers: Domain['resolvers'] = {
  Query: {
    generate_parlay_transactions_report(_, args, context) {
      const { world } = context;
      const { user_id: userId } = requireUser(context);
      const { email_or_phone: contact, start_time: start, end_time: end } = args;
      if (findPerson(world, contact)?.user_id !== userId) {
        throw new Refusal('This address is not yours.', 'forbidden');
      }
      requireRightCode(world, contact, args.verification_code);
      if (end < start) throw new Refusal('The end lies before the start.', 'invalid_request');
      const id = world.nextId();
      world.statements.set(id, { userId, start, end });
      return `${world.apiUrl}/statements/${id}`;
    },
  },
};
