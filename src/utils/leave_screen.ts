interface Leavable {
  isFocused(): boolean;
  goBack(): void;
}

/**
 * Goes back unless the screen has been left already: neither a second press nor an answer that comes
 * late may take the page below along.
 */
export function leaveScreen(screen: Leavable): void {
  if (screen.isFocused()) screen.goBack();
}
