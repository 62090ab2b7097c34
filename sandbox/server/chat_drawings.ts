import { GIFS } from '../outside_services/gifs/catalogue';
import { coloursOf, FONT, gradient, picture } from './drawings';

const POSES = {
  bounce: [14, 2, -14, -22, -14, 2].map((y) => `translate(0 ${y})`),
  spin: [0, 60, 120, 180, 240, 300].map((angle) => `rotate(${angle})`),
  pulse: [0.8, 0.95, 1.1, 1.2, 1.1, 0.95].map((size) => `scale(${size})`),
};

/**
 * Shows a drawing's poses one after the other, without end, as a GIF shows its pictures. A smooth
 * movement would have the browser paint the chat 60 times a second, which no GIF does.
 */
const flip = (poses: string[], drawing: string) =>
  poses
    .map((pose, place) => {
      const before = `p${(place + poses.length - 1) % poses.length}.end`;
      const begin = place === 0 ? `0s;${before}` : before;
      return `<g transform="${pose}" visibility="hidden">${drawing}<set id="p${place}" attributeName="visibility" to="visible" begin="${begin}" dur=".17s"/></g>`;
    })
    .join('');

const BALL = `<path d="M-46 0c20-36 72-36 92 0-20 36-72 36-92 0z" fill="#92400e" stroke="#fff" stroke-width="4"/>
  <path d="M-20 0h40M-11-8v16M0-8v16M11-8v16" stroke="#fff" stroke-width="4" stroke-linecap="round"/>`;

/** A ball that never rests, over a caption. */
export function drawGif(id: string): string | undefined {
  const gif = GIFS.find((one) => one.id === id);
  if (!gif) return undefined;
  const [dark, light] = coloursOf(id);
  return picture(`${gradient(light, dark)}
    <rect width="200" height="200" fill="url(#shade)"/>
    <g transform="translate(100 78)">${flip(POSES[gif.motion], BALL)}</g>
    <text x="100" y="152" font-size="25" fill="#fff" ${FONT}>${gif.caption.toUpperCase()}</text>`);
}

/** A field under floodlights, as seen from the stands. */
export function drawPhoto(name: string): string {
  const [dark, light] = coloursOf(name);
  const yardLines = [-3, -2, -1, 0, 1, 2, 3].map(
    (line) => `M${200 + line * 45} 170L${200 + line * 95} 300`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300" viewBox="0 0 400 300">${gradient(dark, light)}
    <rect width="400" height="300" fill="url(#shade)"/>
    <path d="M0 96q200 44 400 0v74H0z" fill="#111827"/>
    <path d="M0 124q200 32 400 0M0 148q200 18 400 0" fill="none" stroke="${light}" stroke-width="6" stroke-dasharray="4 6"/>
    <path d="M60 110V44M340 110V44" stroke="#111827" stroke-width="5"/>
    <path d="M40 30h40v18H40zM320 30h40v18h-40z" fill="#fef9c3"/>
    <rect y="170" width="400" height="130" fill="#15803d"/>
    <path d="${yardLines.join('')}" stroke="#fff" stroke-width="2" opacity=".8"/></svg>`;
}
