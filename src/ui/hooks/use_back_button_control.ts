import { useDismissRequest } from './use_dismiss_request';

/** Makes the hardware back button do nothing while `disabled`. */
export function useBackButtonControl({ disabled }: { disabled: boolean }): void {
  useDismissRequest(disabled, () => {});
}
