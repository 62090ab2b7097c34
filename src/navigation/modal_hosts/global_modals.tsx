import { GlobalFullModal } from './global_full_modal';
import { GlobalModalHost } from './global_modal_host';
import type { ModalTable } from './modal_state';

interface GlobalModalsProps {
  /** What `openGlobalModal` opens. */
  sheets: ModalTable;
  /** What `openGlobalFullModal` opens. */
  fullModals: ModalTable;
}

/** The app's two hosts of modals that open by name. */
export function GlobalModals({ sheets, fullModals }: GlobalModalsProps) {
  return (
    <>
      <GlobalModalHost contents={sheets} />
      <GlobalFullModal contents={fullModals} />
    </>
  );
}
