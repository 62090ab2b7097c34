import { weakMapMemoize } from 'reselect';
import { getTopicData } from '@/rules/messages';
import type { Topic } from '@/state/topic';

/** A list asks for the kind of every topic whenever it lays out its rows. */
export const readTopic = weakMapMemoize((topic: Topic) => getTopicData(topic));
