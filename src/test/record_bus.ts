import { type MessageBusEvent, messageStream } from '@/core/message_bus';

/** All that is posted on the bus; the list is emptied before each test of the file. */
export function recordBus(): MessageBusEvent[] {
  const posted: MessageBusEvent[] = [];
  messageStream.filter(() => true).subscribe((event) => posted.push(event));
  beforeEach(() => {
    posted.length = 0;
  });
  return posted;
}
