import { useState } from 'react';
import { useMessageBus } from '@/ui/hooks';
import { GlobalFullModal } from './global_full_modal';
import { GlobalModalHost } from './global_modal_host';
import type { ModalTable } from './modal_state';

interface GlobalModalsProps {
  /** What `openGlobalModal` opens. */
  sheets: ModalTable;
  /** What `openGlobalFullModal` opens. */
  fullModals: ModalTable;
}

/** The app's two hosts of modals. Whichever opened one last is drawn above the other. */
export function GlobalModals({ sheets, fullModals }: GlobalModalsProps) {
  const [isSheetOnTop, setIsSheetOnTop] = useState(false);
  useMessageBus((stream) => {
    const opened = stream.filter(({ action }) => action === 'open' || action === 'show');
    return opened.subscribe(({ type }) => {
      if (type === 'global_modal') setIsSheetOnTop(true);
      if (type === 'global_full_modal') setIsSheetOnTop(false);
    });
  }, []);

  const sheetHost = <GlobalModalHost contents={sheets} key="sheets" />;
  const fullHost = <GlobalFullModal contents={fullModals} key="fullModals" />;
  return isSheetOnTop ? [fullHost, sheetHost] : [sheetHost, fullHost];
}
