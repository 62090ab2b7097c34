/** On a tablet in landscape the tabs stand beside the content. */
export const VerticalTabBarWidth = 68;
