/** Whether fingers can swipe here. */
export const hasTouchScreen = () => true;
