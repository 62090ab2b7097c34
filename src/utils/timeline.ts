interface Step {
  run: () => void;
  wait: number;
  condition?: () => boolean;
}

export interface Timeline {
  /** Adds a step that starts when the ones before it have run. */
  queue(run: () => void, wait: number, condition?: () => boolean): Timeline;
  /** Stops the waiting step and drops all others. */
  cancel(): Timeline;
  onCancel(callback: () => void): Timeline;
}

/**
 * Steps that run one after another, each after its wait. A step with a condition runs as soon as
 * the condition holds, which is asked at once and then after every wait.
 */
export function timeline(run: () => void, wait: number, condition?: () => boolean): Timeline {
  let steps: Step[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let current: Step | undefined;
  let handleCancel: (() => void) | undefined;

  function startNext(): void {
    const step = steps.shift();
    current = step;
    if (!step) return;
    if (step.condition) tryStep(step);
    else timer = setTimeout(() => finish(step), step.wait);
  }

  function tryStep(step: Step): void {
    if (step.condition?.()) finish(step);
    else timer = setTimeout(() => tryStep(step), step.wait);
  }

  function finish(step: Step): void {
    step.run();
    const wasCancelled = current !== step;
    if (!wasCancelled) startNext();
  }

  const self: Timeline = {
    queue(nextRun, nextWait, nextCondition) {
      steps.push({ run: nextRun, wait: nextWait, condition: nextCondition });
      if (!current) startNext();
      return self;
    },
    cancel() {
      clearTimeout(timer);
      steps = [];
      current = undefined;
      handleCancel?.();
      return self;
    },
    onCancel(callback) {
      handleCancel = callback;
      return self;
    },
  };

  return self.queue(run, wait, condition);
}
