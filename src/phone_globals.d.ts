// What a phone's engine has beyond ES2022 and React Native's own declarations. Only
// tsconfig.phone.json reads this; add a name once it has been seen to exist there.

declare function atob(encoded: string): string;
declare function btoa(bytes: string): string;
declare function structuredClone<Value>(value: Value): Value;
declare function queueMicrotask(task: () => void): void;
declare function requestIdleCallback(task: () => void, options?: { timeout: number }): number;
declare function cancelIdleCallback(handle: number): void;
declare function setTimeout(task: (nothing: undefined) => void, milliseconds?: number): number;

declare const performance: { now(): number };

declare class TextEncoder {
  encode(text: string): Uint8Array<ArrayBuffer>;
}

declare class TextDecoder {
  decode(bytes: Uint8Array | ArrayBuffer, options?: { stream: boolean }): string;
}

interface ReadonlyArray<T> {
  findLast<Found extends T>(fits: (item: T, index: number) => item is Found): Found | undefined;
  findLast(fits: (item: T, index: number) => unknown): T | undefined;
  findLastIndex(fits: (item: T, index: number) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount: number, ...items: T[]): T[];
  with(index: number, item: T): T[];
}

interface Array<T>
  extends Pick<
    ReadonlyArray<T>,
    'findLast' | 'findLastIndex' | 'toReversed' | 'toSpliced' | 'with'
  > {}
