// Lays many pictures side by side, so that they can be looked through quickly.

/** Larger sheets would be scaled down by whoever shows them. */
const SHEET = { width: 1800, height: 2000 };
const GAP = 16;
const CAPTION = 28;

const escapeText = (text) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

const drawFigure = ({ title, image, hasProblems }) => `
  <figure style="margin: 0; color: ${hasProblems ? '#c00' : '#111'}">
    <figcaption style="height: ${CAPTION}px; width: 0; min-width: 100%; overflow: hidden">${escapeText(title)}</figcaption>
    <img style="display: block" src="data:image/png;base64,${image.toString('base64')}">
  </figure>`;

/**
 * Writes the pictures to `out`; when one sheet is too small, to numbered files beside it.
 * @returns {Promise<string[]>} the files
 */
export async function writeContactSheets(browser, pictures, out) {
  const fitting = (side, extra) => {
    const largest = Math.max(...pictures.map((picture) => picture[side]));
    return Math.max(1, Math.floor(SHEET[side] / (largest + extra)));
  };
  const columns = Math.min(fitting('width', GAP), pictures.length);
  const perSheet = columns * fitting('height', GAP + CAPTION);
  const page = await browser.newPage();
  const files = [];
  for (let start = 0; start < pictures.length; start += perSheet) {
    await page.setContent(`
      <main style="display: inline-grid; grid-template-columns: repeat(${columns}, auto); gap: ${GAP}px;
        padding: ${GAP}px; background: #ddd; font: bold 16px/${CAPTION}px sans-serif">
        ${pictures
          .slice(start, start + perSheet)
          .map(drawFigure)
          .join('')}
      </main>`);
    const path = pictures.length > perSheet ? out.replace(/\.png$/, `-${files.length + 1}$&`) : out;
    await page.locator('main').screenshot({ path });
    files.push(path);
  }
  return files;
}
