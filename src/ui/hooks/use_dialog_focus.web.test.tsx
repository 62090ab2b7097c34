/** @jest-environment jsdom */
import { act, type Ref } from 'react';
import { createRoot } from 'react-dom/client';
import { useDialogFocus } from './use_dialog_focus.web';

function Page({ isOpen }: { isOpen: boolean }) {
  const layer = useDialogFocus(isOpen);
  return (
    <>
      <input id="name" />
      <button data-above-dialogs="true" id="notice" type="button" />
      {isOpen && (
        <div ref={layer as unknown as Ref<HTMLDivElement>}>
          <div aria-modal id="dialog" />
        </div>
      )}
    </>
  );
}

test('an open dialog has the keyboard to itself, and then gives it back', () => {
  const container = document.body.appendChild(document.createElement('div'));
  const root = createRoot(container);
  const show = (isOpen: boolean) => act(() => root.render(<Page isOpen={isOpen} />));

  show(false);
  const field = document.getElementById('name') as HTMLInputElement;
  field.focus();
  show(true);
  expect(field.inert).toBe(true);
  expect(document.getElementById('notice')?.inert).toBeFalsy();
  expect(document.activeElement?.id).toBe('dialog');
  show(false);
  expect(field.inert).toBe(false);
  expect(document.activeElement).toBe(field);
});
