import { createContext, use } from 'react';
import type { Sheets } from '@/core/message_bus';
import { SwipeModal } from '@/ui/sheets';
import type { ModalTable } from './modal_state';

/** What the features declare under `sheets`. */
export const DeclaredSheets = createContext<ModalTable>({});

interface NamedSheetProps<Name extends keyof Sheets> {
  name: Name;
  params: Sheets[Name];
  visible: boolean;
  onClose: () => void;
}

/** Another feature's sheet in a view's own state: above an open one, which the host would replace. */
export function NamedSheet<Name extends keyof Sheets>({
  name,
  params,
  ...sheet
}: NamedSheetProps<Name>) {
  const content = use(DeclaredSheets)[name];
  if (!content) return null;
  return (
    <SwipeModal
      {...sheet}
      hasGrip={!content.hideGrabHandle}
      isBottomAlign
      isFluidHeight
      label={content.label ?? name}
    >
      <content.component {...params} onClose={sheet.onClose} />
    </SwipeModal>
  );
}
