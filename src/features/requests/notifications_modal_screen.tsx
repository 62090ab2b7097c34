import { useIsFocused } from '@react-navigation/native';
import { useAppNavigation } from '@/navigation';
import { useDismissRequest } from '@/ui/hooks';
import { leaveScreen } from '@/utils/leave_screen';
import { NotificationsPanel } from './panel/notifications_panel';
import type { FilterName } from './use_requests';

/** The panel over whatever screen is open. */
export function NotificationsModalScreen({ filter }: { filter?: FilterName }) {
  const navigation = useAppNavigation();
  const close = () => leaveScreen(navigation);
  // It looks like a sheet, so Escape closes it too.
  useDismissRequest(useIsFocused(), close);
  return <NotificationsPanel filter={filter} isLocked onCollapse={close} />;
}
