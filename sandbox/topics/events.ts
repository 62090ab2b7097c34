import { announceInChannel } from '../channels/records';
import type { World } from '../domain';
import { maySee, type Topic, topicRecord } from './state';

/** Tells those who follow the channel and may see the topic; each what it is to him. */
export function announceTopic(
  world: World,
  topic: Topic,
  event: string,
  payload: Parameters<World['publish']>[2] = (reader) => topicRecord(world, topic, reader),
): void {
  const state = world.channels.get(topic.channel_id);
  if (state) announceInChannel(world, state, event, payload, (one) => maySee(world, topic, one));
}

/** Only its id and its author remain. */
export function removeTopic(world: World, topic: Topic): void {
  Object.assign(topic, { deleted: true, title: '', title_map: null, attachment: null });
  world.chats.delete(topic.topic_id);
  announceTopic(world, topic, 'topic_deleted');
  world.tell('topic_deleted', { topic });
}
