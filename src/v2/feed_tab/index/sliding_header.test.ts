import { HEADER_ROOM, moveReference } from './sliding_header';

/** How far the header is away after the list has been scrolled through these offsets. */
function slideAfter(...offsets: number[]): number {
  const reference = offsets.reduce(moveReference, 0);
  return Math.min(Math.max(offsets[offsets.length - 1] - reference, 0), HEADER_ROOM);
}

it.each([
  ['a little down', [40], 40],
  ['that and back', [40, 0], 0],
  ['far down', [60, 500, 900], HEADER_ROOM],
  ['a little up again', [500, 900, 870], 54],
  ['further up', [500, 900, 816, 700], 0],
  ['down from there', [500, 900, 700, 730], 30],
  ['beyond the top', [500, 0, -60], 0],
])('is away as far as it should after scrolling %s', (_way, offsets, slide) => {
  expect(slideAfter(...offsets)).toBe(slide);
});
