import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { use } from 'react';
import { useDismissRequest } from '../hooks/use_dismiss_request';

interface AndroidBackHandlerProps {
  handleBack: boolean;
  onBackTriggered?: () => void;
  /** Tells in the log who took the press. */
  name?: string;
}

/**
 * Takes over the back button, the browser's too, for as long as `handleBack` holds. On a screen that
 * another one covers it leaves the button alone.
 */
export function AndroidBackHandler(props: AndroidBackHandlerProps) {
  const Handler = use(NavigationContext) ? ScreenHandler : Handling;
  return <Handler {...props} />;
}

function ScreenHandler({ handleBack, ...props }: AndroidBackHandlerProps) {
  return <Handling {...props} handleBack={useIsFocused() && handleBack} />;
}

function Handling({ handleBack, onBackTriggered, name }: AndroidBackHandlerProps) {
  useDismissRequest(handleBack, () => {
    console.log(`[BackHandler] ${name}`);
    onBackTriggered?.();
  });
  return null;
}
