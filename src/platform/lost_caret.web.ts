/**
 * To be called when a text field is gone. A browser keeps its caret, and would look through the whole
 * page for a place to show it in each frame that changes something.
 */
export function dropLostCaret(): void {
  const selection = document.getSelection();
  const isTyping = document.activeElement?.matches('input, textarea');
  if (selection?.isCollapsed && !isTyping) selection.removeAllRanges();
}
