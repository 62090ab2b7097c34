import { logException } from '@/core/crash';

const MOST_STEPS = 50;

/** The latest steps of the update gate: they tell where a start that never ends has stopped. */
export class StepTrail {
  steps: string[] = [];

  note(step: string): void {
    this.steps = [...this.steps, step].slice(-MOST_STEPS);
  }

  /** Notes that the task succeeded; its failure is the caller's. */
  async follow<Result>(step: string, task: Promise<Result>): Promise<Result> {
    const result = await task;
    this.note(`${step}:success`);
    return result;
  }

  /** A task that fails is noted and reported, and the start goes on without its result. */
  survive<Result>(step: string, task: Promise<Result>): Promise<Result | undefined> {
    return task.catch((error) => {
      this.note(`${step}:failure`);
      logException(error);
      return undefined;
    });
  }

  attempt<Result>(step: string, task: Promise<Result>): Promise<Result | undefined> {
    return this.survive(step, this.follow(step, task));
  }

  clear(): void {
    this.steps = [];
  }
}
