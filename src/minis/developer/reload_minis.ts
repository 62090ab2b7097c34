import { messageStream } from '@/core/message_bus';
import { forgetScripts } from '../loader/containers';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    mini_dev_server: { onRefreshStart: object; onRefreshComplete: object };
  }
}

const tell = (action: 'onRefreshStart' | 'onRefreshComplete') =>
  messageStream.onNext({ type: 'mini_dev_server', action });

/** Every mini on the screen starts anew, with its newest code. */
export function reloadMinis(): void {
  tell('onRefreshStart');
  forgetScripts();
  tell('onRefreshComplete');
}
