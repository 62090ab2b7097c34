export { ContextMenuDefault } from './context_menu_default';
export type { MenuOption } from './menu';
export * as ContextMenuUI from './menu';
