/*
 * Holds the list of tutorial videos and builds their addresses. Because of as const the names are
 * literal types, so getTutorialVideoUrl takes only a listed name and a misspelt one does not
 * compile.
 */
import config from '@/core/config';

/** A video's name is that of its file and of its picture. */
export const TUTORIAL_VIDEOS = [
  {
    name: 'fantasy_football',
    title: 'Fantasy Football',
    copy: 'Learn to play fantasy football on Tavolen',
  },
  {
    name: 'auction_draft',
    title: 'Auction Drafts Are Here!',
    copy: 'Auction drafts bring a whole new level of excitement and strategy into fantasy leagues.',
  },
  { name: 'dynasty', title: 'Tavolen Dynasty 101', copy: 'Welcome to Dynasty 101 by Tavolen.' },
  {
    name: 'nba_lock_in',
    title: 'Fantasy Basketball',
    copy: 'NBA Lock-in Mode: A new way to play fantasy basketball',
  },
  {
    name: 'daily_draft',
    title: 'Daily Draft',
    copy: 'Introducing Daily Draft! A Real money fantasy game',
  },
] as const;

/**
 * For dynasty, the asset host is followed by /videos/onboarding/dynasty.mp4.
 */
export const getTutorialVideoUrl = (name: (typeof TUTORIAL_VIDEOS)[number]['name']) =>
  `${config.app.asset_url}/videos/onboarding/${name}.mp4`;
