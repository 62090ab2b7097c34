export { GlobalPopUpDialog } from './global_pop_up_dialog';
export { InlineSlideUpPanelCta } from './inline_slide_up_panel_cta';
export { PopUpMenu } from './pop_up_menu';
export { TextPromptDialog } from './text_prompt_dialog';
