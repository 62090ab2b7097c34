import { useDismissRequest } from '../hooks/use_dismiss_request';

interface AndroidBackHandlerProps {
  handleBack: boolean;
  onBackTriggered?: () => void;
  /** Tells in the log who took the press. */
  name?: string;
}

/** Takes over the back button, the browser's too, for as long as `handleBack` holds. */
export function AndroidBackHandler({ handleBack, onBackTriggered, name }: AndroidBackHandlerProps) {
  useDismissRequest(handleBack, () => {
    console.log(`[BackHandler] ${name}`);
    onBackTriggered?.();
  });
  return null;
}
