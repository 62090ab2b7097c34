import { useEffect, useState } from 'react';

const TIME_TO_SEE = 500;

/** Whether `face`, which stands for what a press brings, has been there long enough to be read. */
export function useIsSeen(face: string): boolean {
  const [seen, setSeen] = useState(face);
  useEffect(() => {
    const timer = setTimeout(setSeen, TIME_TO_SEE, face);
    return () => clearTimeout(timer);
  }, [face]);
  return seen === face;
}
