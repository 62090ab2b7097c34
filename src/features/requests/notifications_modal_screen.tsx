import { useAppNavigation } from '@/navigation';
import { NotificationsPanel } from './panel/notifications_panel';
import type { FilterName } from './use_requests';

/** The panel over whatever screen is open. */
export function NotificationsModalScreen({ filter }: { filter?: FilterName }) {
  const navigation = useAppNavigation();
  const close = () => navigation.isFocused() && navigation.goBack();
  return <NotificationsPanel filter={filter} isLocked onCollapse={close} />;
}
