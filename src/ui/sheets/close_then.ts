/**
 * For a sheet's answer: it closes first and reports on a later turn, so that whoever hears the
 * answer may open another sheet.
 */
export function closeThen(onClose: () => void, report: () => void, delay = 0): void {
  onClose();
  setTimeout(report, delay);
}
