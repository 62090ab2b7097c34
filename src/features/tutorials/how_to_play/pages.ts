/*
 * Holds the words and pictures of the tutorial: the lessons in their order, and the mascot for the
 * welcome page. That page itself is put together in HowToPlayModal, since its title contains the
 * user's name.
 */
import { AppImages } from '@/assets/catalogues/general';
import type { PictureSource } from '@/ui/images';

export interface HowToPlayPage {
  /**
   * Serves as the React key in the carousel too, so no two pages may share one.
   */
  title: string;
  /** Among the content host's mascots. */
  mascot: string;
  /** What the mascot says; the welcome page shows the league instead. */
  text?: string;
  /**
   * The welcome page has none.
   */
  icon?: PictureSource;
}

export const WELCOME_MASCOT = 'default-5/idle_happy.webp';

/**
 * Shown in this order. The lesson on practice belongs at the end, because the last page is the one
 * that gets the MOCK DRAFT button. Each lesson needs a `text`, or its bubble would give way to the
 * league.
 */
export const LESSONS: readonly HowToPlayPage[] = [
  {
    title: 'How to play',
    text: 'Draft real NFL players to your team and manage them for the entire NFL season.',
    mascot: 'default-1/idle_happy.webp',
    icon: AppImages.help,
  },
  {
    title: 'Scoring points',
    text: 'Your players score points from doing things on the field, like scoring touchdowns, catching the ball, and gaining yards.',
    mascot: 'default-2/action_joy01.webp',
    icon: AppImages.ranking,
  },
  {
    title: 'Versus your friends',
    text: 'You will get matched up with a different person in your league each week.',
    mascot: 'default-3/action_joy02.webp',
    icon: AppImages.match,
  },
  {
    title: 'Get to the playoffs',
    text: 'The goal is to win enough matchups to make the playoffs, where you can compete for a championship.',
    mascot: 'default-4/idle_happy.webp',
    icon: AppImages.trophy,
  },
  {
    title: 'Drafting a team',
    text: 'Each of you will build your own team by selecting real NFL players in an event called the Draft.',
    mascot: 'default-7/action_joy01.webp',
    icon: AppImages.draftboard,
  },
  {
    title: 'Let’s practice',
    text: 'To prepare for your draft, lets do a mock.',
    mascot: 'default-6/action_joy02.webp',
    icon: AppImages.draftboard,
  },
];
