export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
export const WEEK = 7 * DAY;

interface Appointment {
  time: number;
  task(): void;
}

/** The world's time, and what is to be done when. It never runs backwards. */
export function createClock(start: number) {
  let anchor = { time: start, real: Date.now() };
  let speed = 1;
  /** The earliest first; of two at one time, the one that was made first. */
  let appointments: Appointment[] = [];
  let alarm: NodeJS.Timeout | undefined;
  const repeats = new Set<NodeJS.Timeout>();

  const now = () => anchor.time + Math.floor(Math.max(0, Date.now() - anchor.real) * speed);

  function set(time: number) {
    anchor = { time: Math.max(time, now()), real: Date.now() };
  }

  /** Keeps the appointments on the way in their order, each at its own time. */
  function moveTo(time: number) {
    while (appointments.length > 0 && appointments[0].time <= time) {
      const due = appointments.shift()!;
      set(due.time);
      attempt(due.task);
    }
    set(time);
    setAlarm();
  }

  function setAlarm() {
    clearTimeout(alarm);
    if (appointments.length === 0) return;
    const wait = appointments[0].time - now();
    if (wait > 0 && speed === 0) return;
    // Timers overflow after some weeks; one that rings early only sets the next.
    alarm = setTimeout(() => moveTo(now()), wait > 0 ? Math.min(wait / speed, DAY) : 0).unref();
  }

  return {
    now,
    moveTo,
    setSpeed(newSpeed: number) {
      moveTo(now());
      speed = newSpeed;
      setAlarm();
    },
    at(time: number, task: () => void) {
      const appointment = { time, task };
      const place = appointments.findLastIndex((other) => other.time <= time) + 1;
      appointments.splice(place, 0, appointment);
      if (place === 0) setAlarm();
      return () => {
        appointments = appointments.filter((other) => other !== appointment);
      };
    },
    repeat(milliseconds: number, task: () => void) {
      const timer = setInterval(() => attempt(task), milliseconds).unref();
      repeats.add(timer);
      return () => {
        clearInterval(timer);
        repeats.delete(timer);
      };
    },
    stop() {
      appointments = [];
      clearTimeout(alarm);
      for (const timer of repeats) clearInterval(timer);
    },
  };
}

/** A task that fails must take neither the server nor the tasks after it along. */
function attempt(task: () => void) {
  try {
    task();
  } catch (error) {
    console.error(error);
  }
}
