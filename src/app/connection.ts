import {
  getBaseApiUrl,
  LegacyRequestClient,
  RequestFailure,
  StrictRequestClient,
} from '@/core/api';
import { subscribeToNetwork } from '@/platform/network';
import { Duration } from '@/utils/duration';
import { withinTime } from '@/utils/within_time';

const PROBE_INTERVAL = Duration.seconds(3);
/** A phone that changes networks may leave a request without any end. */
const LONGEST_PROBE = Duration.seconds(5);

/** Whether the platform can be reached: it is asked whenever there is reason to doubt it. */
class Connection {
  private isAnswering = true;
  private isAsking = false;
  /** Makes the next question leave at once. */
  private endPause?: () => void;
  /** Ends the doubt. */
  private settle?: () => void;
  private readonly listeners = new Set<() => void>();

  readonly isOnline = (): boolean => this.isAnswering;

  /** A request has got no answer, and it isn't known yet whether the next one would. */
  readonly isInDoubt = (): boolean => this.isAsking;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Listens to the device's network and to how requests fare. */
  start(): void {
    subscribeToNetwork(({ isConnected, isInternetReachable }) => {
      if (isConnected || isInternetReachable) this.endPause?.();
      else this.suspect();
    });
    for (const client of [LegacyRequestClient, StrictRequestClient]) {
      client.addResponseRule({
        onAnswer: (answer) => {
          if (answer) this.trust(answer.request.url);
          else this.suspect();
          return answer;
        },
        onFailure: (failure) => {
          if (failure instanceof RequestFailure) {
            if (failure.response) this.trust(failure.request.url);
            else this.suspect();
          }
          throw failure;
        },
      });
    }
  }

  /** Asks until there is an answer, so that the app can go on by itself. */
  async suspect(): Promise<void> {
    if (this.isAsking) return;
    this.isAsking = true;
    this.announce();
    const proof = new Promise<boolean>((resolve) => {
      this.settle = () => resolve(true);
    });
    for (;;) {
      // The network may also come back while a question that is bound to fail is on its way.
      const networkReturns = new Promise<void>((resolve) => {
        this.endPause = resolve;
      });
      if (await Promise.race([proof, isAnswered()])) break;
      this.change(false);
      await Promise.race([proof, withinTime(networkReturns, PROBE_INTERVAL)]);
    }
    this.isAsking = false;
    this.change(true);
  }

  /**
   * Once the platform is back, the question may be stuck behind all that is asked anew. What is
   * answered before the question has failed was on its way already, and proves nothing.
   */
  private trust(url: string): void {
    if (!this.isAnswering && url.startsWith(getBaseApiUrl())) this.settle?.();
  }

  private change(isAnswering: boolean): void {
    this.isAnswering = isAnswering;
    this.announce();
  }

  private announce(): void {
    for (const listener of this.listeners) listener();
  }
}

/** Any answer will do, also one that a browser does not let us read. */
async function isAnswered(): Promise<boolean> {
  const probe = fetch(getBaseApiUrl(), { mode: 'no-cors' }).then(
    () => true,
    () => false,
  );
  return Boolean(await withinTime(probe, LONGEST_PROBE));
}

export const connection = new Connection();
