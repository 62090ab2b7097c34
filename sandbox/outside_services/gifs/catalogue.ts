import type { World } from '../../domain';

/** Caption → the other words by which it is found. */
const CAPTIONS: Record<string, string> = {
  touchdown: 'score football celebrate',
  'lets go': 'hype excited yes',
  nope: 'no never',
  wow: 'shock surprised omg wtf',
  lol: 'laugh funny haha',
  facepalm: 'fail oops',
  'good game': 'gg thanks',
  deal: 'trade yes handshake',
  veto: 'trade no',
  champion: 'win winner trophy celebrate',
  ouch: 'injury sad cry',
  waiting: 'bored draft clock',
  'on fire': 'hot streak',
  swish: 'basketball score',
  'thank you': 'thanks love',
  'good luck': 'hello hi',
  dance: 'party happy celebrate',
  furious: 'angry mad',
};

const MOTIONS = ['bounce', 'spin', 'pulse'] as const;

/** Every caption in every motion: enough for a few pages. */
export const GIFS = MOTIONS.flatMap((motion) =>
  Object.entries(CAPTIONS).map(([caption, words]) => ({
    id: `${caption.replaceAll(' ', '_')}-${motion}`,
    caption,
    motion,
    words: `${caption} ${words}`.split(' '),
  })),
);

export const GIF_SIZE = { width: '200', height: '200' };

export const gifAddress = ({ contentUrl }: World, id: string) => `${contentUrl}/gifs/${id}.gif`;

/** The least of a GIF that a chat can show, for seeds. */
export function gifAttachment(world: World, caption: string) {
  const url = gifAddress(world, GIFS.find((gif) => gif.caption === caption)!.id);
  const { width, height } = GIF_SIZE;
  const data = {
    original_url: url,
    fixed_width_url: url,
    fixed_width_width: width,
    fixed_width_height: height,
  };
  return { type: 'giphy', data };
}
