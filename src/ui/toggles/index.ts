export { AppToggleSelector } from './app_toggle_selector';
export { Tab } from './tab';
export { TabSwitcher } from './tab_switcher';
