/** Whether that was less than so many milliseconds ago. After the device's clock was set back, nothing is. */
export function isRecent(time: number, duration: number): boolean {
  const age = Date.now() - time;
  return age >= 0 && age < duration;
}
