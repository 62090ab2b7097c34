import { act } from '@testing-library/react-native';

/** Lets time pass on Jest's made-up clock, and the views follow. */
export const passTime = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
