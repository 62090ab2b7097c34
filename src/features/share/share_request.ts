import type { ShareType } from '@/state/share';

/** What is being shared. It travels from the sheet through the screens into the message. */
export interface ShareRequest {
  shareType: ShareType;
  shareData: object;
  shareParams?: object;
}
