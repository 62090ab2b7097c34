/*
 * Reports how minis are opened, seen, shared and left, as Firebase and Amplitude events, except
 * that shortcut views are limited to one a day.
 */
import { type Properties, track, trackDaily } from '../senders';

export const miniOccurrences = {
  mini_trackOpenMini: (miniId: string, source?: string) => track('mini_open', { miniId, source }),
  // Mini and source together form the daily key, so one mini seen from two sources counts twice.
  // With no source, "m1" gives the key "m1_undefined".
  mini_trackViewShortcut: (miniId: string, source?: string) =>
    trackDaily('mini_view_shortcut', `${miniId}_${source}`, { miniId, source }),
  mini_trackShare: (miniId: string) => track('mini_share', { miniId }),
  mini_trackReport: (miniId: string) => track('mini_report', { miniId }),
  mini_trackViewPodcastPage: (page: number, topicsBySource: Properties) =>
    track('mini_view_podcast_page', { page, topicsBySource }),
  mini_trackViewVideoPage: (page: number, topicsBySource: Properties) =>
    track('mini_view_video_page', { page, topicsBySource }),
  mini_leaveApp: (address: string, query: string) => track('mini_leave_app', { address, query }),
  mini_leaveAppPodcast: (address: string, query: string, source?: string) =>
    track('mini_leave_app_podcast', { address, query, source }),
  mini_leaveAppVideo: (address: string, query: string, source?: string) =>
    track('mini_leave_app_video', { address, query, source }),
};
