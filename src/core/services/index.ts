export { type Play, PlayService } from './play_service';
export type { Score } from './score_queries';
export { ScoreService } from './score_service';
export type { QueryOptions, ServiceQuery } from './service_query';
