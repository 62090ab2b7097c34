/*
 * Shows TutorialPager in two settings, with toasts for its callbacks. Both samples spread the same
 * pages, picture size and onComplete, then add or replace what sets them apart; the second takes
 * the headers off the pages and has the description drawn beneath them.
 */
import { AppImages } from '@/assets/catalogues/general';
import { showToast } from '@/core/message_bus';
import type { Samples } from '@/ui/samples';
import { AppText } from '@/ui/text';
import { ColorsV2 } from '@/ui/theme';
import { TutorialPager } from './tutorial_pager';

/**
 * Returns a function, since a page asks for something to call and not for an element.
 */
const words = (text: string) => () => (
  <AppText color={ColorsV2.APP_LIGHT_GREY_BLUE} style={{ textAlign: 'center' }}>
    {text}
  </AppText>
);

/**
 * The second page has no renderSubtext, so the line under the main button goes when that page
 * comes to the front.
 */
const items = [
  {
    header: 'Start a league',
    imageSource: AppImages.create_league_tutorial,
    renderDescription: words('It takes a name and a minute.'),
    renderSubtext: words('You can change everything later.'),
  },
  {
    header: 'Bring your friends',
    imageSource: AppImages.invite_tutorial,
    renderDescription: words('One link lets them all in.'),
  },
];

const say = (text: string) => () => showToast({ text });
const shared = { items, imageSize: { width: 240, height: 180 }, onComplete: say('Completed') };

export const samples: Samples = {
  'Can be skipped': () => (
    <TutorialPager
      {...shared}
      onClose={say('Closed')}
      onSkip={say('Skipped')}
      style={{ minHeight: 520 }}
    />
  ),
  'Description below the pages': () => (
    <TutorialPager
      {...shared}
      hideBackButton
      items={items.map(({ header: _header, ...item }) => item)}
      showDescriptionBelowSwiper
      sport="lounge"
    />
  ),
};
