import type { Failure } from '@/core/api';
import type { Topic, TopicPageOptions, TopicState } from './types';

interface InChannel {
  channelId: string;
}

interface Place extends InChannel {
  topicId: string;
}

interface Topics {
  topics: readonly Topic[];
}

type Page = InChannel & { isPagination: boolean };
type Changed = InChannel & { topic: Topic };
type PlayerTag = Place & { playerId: string; sport: string };

declare module '@/core/store/types' {
  interface RootState {
    topic: TopicState;
  }
  interface ActionPayloads {
    'topic/LOAD_TOPICS': Page & { options: TopicPageOptions };
    'topic/LOAD_TOPICS_COMPLETED': Page &
      Topics & { options: TopicPageOptions; canPaginate: boolean; cached: boolean };
    'topic/LOAD_TOPICS_ERROR': Failure & Page;
    'topic/LOAD_TOPIC': Place;
    'topic/LOAD_TOPIC_COMPLETED': { topic: Topic };
    'topic/LOAD_TRENDING_CHANNEL_TOPICS_COMPLETED': InChannel & Topics;
    'topic/LOAD_TRENDING_TOPICS': object;
    'topic/LOAD_TRENDING_TOPICS_COMPLETED': Topics;
    'topic/LOAD_LATEST_TOPICS_COMPLETED': Topics;
    'topic/LOAD_TOPIC_FEED_COMPLETED': Topics;
    'topic/LOAD_TOPIC_FEED_COMPLETED_ERROR': Failure;

    'topic/CREATE_TOPIC': InChannel;
    'topic/CREATE_TOPIC_COMPLETED': Changed;
    'topic/CREATE_TOPIC_ERROR': Failure & InChannel;
    'topic/UPDATE_TOPIC': InChannel;
    'topic/UPDATE_TOPIC_COMPLETED': Changed;
    'topic/UPDATE_TOPIC_ERROR': Failure & InChannel;
    'topic/ADD_CHANNEL_TAG': InChannel;
    'topic/ADD_CHANNEL_TAG_COMPLETED': Changed & Place & { tag: string };
    'topic/ADD_CHANNEL_TAG_ERROR': Failure & InChannel;
    'topic/REMOVE_CHANNEL_TAG': InChannel;
    'topic/REMOVE_CHANNEL_TAG_COMPLETED': Changed & Place & { tag: string };
    'topic/REMOVE_CHANNEL_TAG_ERROR': Failure & InChannel;
    'topic/UPDATE_CHANNEL_TAGS': InChannel;
    'topic/UPDATE_CHANNEL_TAGS_COMPLETED': Changed & Place & { tags: readonly string[] };
    'topic/UPDATE_CHANNEL_TAGS_ERROR': Failure & InChannel;
    'topic/ADD_PLAYER_TAG': PlayerTag;
    'topic/ADD_PLAYER_TAG_COMPLETED': PlayerTag;
    'topic/REMOVE_PLAYER_TAG': PlayerTag;
    'topic/REMOVE_PLAYER_TAG_COMPLETED': PlayerTag;

    'topic/DELETE_TOPIC': Place;
    'topic/DELETE_TOPIC_COMPLETED': Place;
    'topic/DELETE_TOPIC_ERROR': Failure & Place;
    'topic/PIN_TOPIC': Place;
    'topic/PIN_TOPIC_COMPLETED': Place;
    'topic/PIN_TOPIC_ERROR': Failure & Place;
    'topic/UNPIN_TOPIC': Place;
    'topic/UNPIN_TOPIC_COMPLETED': Place;
    'topic/UNPIN_TOPIC_ERROR': Failure & Place;
    'topic/SHADOW_TOPIC': Place;
    'topic/SHADOW_TOPIC_COMPLETED': Place & { isSuccess: true };
    'topic/SHADOW_TOPIC_ERROR': Failure & Place;
    'topic/PUSH_TOPIC_COMPLETED': Changed;
  }
}
