import { messageStream } from '@/core/message_bus';
import { forgetScripts } from '../loader/containers';

const tell = (action: string) => messageStream.onNext({ type: 'mini_dev_server', action });

/** Every mini on the screen starts anew, with its newest code. */
export function reloadMinis(): void {
  tell('onRefreshStart');
  forgetScripts();
  tell('onRefreshComplete');
}
