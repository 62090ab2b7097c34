export const hasTouchScreen = () => navigator.maxTouchPoints > 0;
