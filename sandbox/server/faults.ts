import { sumBy } from '@/utils/numbers';
import { wait } from '@/utils/wait';
import { Refusal } from '../domain';

export interface Fault {
  /**
   * "hang" waits to be released; "lose" carries a GraphQL request out, and its answer breaks off;
   * "empty" does nothing and answers as if all were well, with an empty record.
   */
  kind: 'refuse' | 'delay' | 'drop' | 'hang' | 'lose' | 'empty';
  /** The name of a GraphQL operation or root field, or a path; missing: every request. */
  operation?: string;
  times: number;
  /** So many of these requests pass before the first that is met. */
  after?: number;
  message?: string;
  code?: string;
  status?: number;
  milliseconds?: number;
  /** Of "lose": what comes in place of the answer. */
  answer?: object;
}

/** The request ends without any answer, as when the network fails. */
export class Dropped extends Error {}

/** The request is not carried out, and its answer holds nothing. */
export class EmptyAnswer extends Error {}

/** The request was carried out, and only the beginning of its answer arrives. */
export class AnswerLost extends Error {}

/** Troubles ordered through the control endpoint, each for the next requests of a name. */
export class Faults {
  private planned: Fault[] = [];
  private hanging: (() => void)[] = [];

  plan(fault: Fault) {
    this.planned.push(fault);
  }

  get isWaiting(): boolean {
    return this.planned.length > 0;
  }

  /** Lets the requests that hang go on, into whatever other faults they have met. */
  release() {
    for (const goOn of this.hanging.splice(0)) goOn();
  }

  clear() {
    this.planned = [];
    this.hanging = [];
  }

  async meet(names: string[]) {
    const concerned = this.planned.filter(
      ({ operation, times }) => times > 0 && (!operation || names.includes(operation)),
    );
    const met = concerned.filter(({ after = 0 }) => after <= 0);
    for (const fault of concerned) if (fault.after) fault.after -= 1;
    for (const fault of met) fault.times -= 1;
    this.planned = this.planned.filter(({ times }) => times > 0);

    const delay = sumBy(met, ({ milliseconds = 0 }) => milliseconds);
    if (delay > 0) await wait(delay);
    if (met.some(({ kind }) => kind === 'hang')) {
      await new Promise<void>((goOn) => this.hanging.push(goOn));
    }
    if (met.some(({ kind }) => kind === 'drop')) throw new Dropped();
    if (met.some(({ kind }) => kind === 'empty')) throw new EmptyAnswer();
    const refused = met.find(({ kind }) => kind === 'refuse');
    if (refused) {
      throw new Refusal(refused.message ?? 'Refused on request.', refused.code, refused.status);
    }
    return met.find(({ kind }) => kind === 'lose');
  }
}
