export { ContextMenuDefault } from './context_menu_default';
export * as ContextMenuUI from './menu';
