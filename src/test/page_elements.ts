// For tests of plain elements of the page, which have to be as the library would draw them.
import { act, type ReactElement } from 'react';
import { createRoot } from 'react-dom/client';

export function drawOnPage(view: ReactElement): HTMLElement {
  const page = document.body.appendChild(document.createElement('div'));
  act(() => createRoot(page).render(view));
  return page;
}

function describeElement(element: Element, ignored: RegExp) {
  const style = getComputedStyle(element);
  const names = element.getAttributeNames().filter((name) => !['class', 'style'].includes(name));
  const properties = Array.from(style).filter((name) => !ignored.test(name));
  return {
    tag: element.tagName,
    text: element.textContent,
    attributes: Object.fromEntries(names.map((name) => [name, element.getAttribute(name)])),
    style: Object.fromEntries(properties.map((name) => [name, style.getPropertyValue(name)])),
  };
}

/** All that a view puts on the page, without the `ignored` properties of its style. */
export const describeDrawn = (view: ReactElement, ignored = /^$/) =>
  [...drawOnPage(view).querySelectorAll('*')].map((one) => describeElement(one, ignored));
