import { BaseNavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { type ComponentType, memo } from 'react';
import { NAV_THEME } from '@/navigation';
import type { Mini } from '@/state/mini';
import { FlexFill } from '@/ui/layout';
import { useMiniContextProvider } from '../context/mini_context_provider';
import type { MiniContext } from '../sdk/types';
import { AsyncLoader } from './async_loader';

/** A mini of the list; some are views of the app, and need no download. */
export type HostedMini = Mini & { _Component?: ComponentType<{ context: MiniContext }> };

interface MiniHostViewProps {
  mini: HostedMini;
  /** A developer's machine serves it. */
  canReload?: boolean;
}

/** A mini at work, with what it may know and do. It needs a `MiniContextProvider` around it. */
export const MiniHostView = memo(({ mini, canReload = false }: MiniHostViewProps) => {
  const given = useMiniContextProvider(true, mini);
  const { _Component: BuiltIn } = mini;
  return (
    <FlexFill>
      {BuiltIn ? (
        <BuiltIn {...mini._props} context={given.context} />
      ) : (
        // A mini may have screens of its own. The bare container leaves the back button to the app.
        <NavigationIndependentTree>
          <BaseNavigationContainer theme={NAV_THEME}>
            <AsyncLoader {...given} bundle={mini.id} canReload={canReload} />
          </BaseNavigationContainer>
        </NavigationIndependentTree>
      )}
    </FlexFill>
  );
});
