import type { ComponentType } from 'react';

/**
 * What a `*.samples.tsx` file exports as `samples`: caption → a view in one of its states. Each is
 * drawn as a component, so it may keep state of its own. The kit gallery finds the files by itself.
 */
export type Samples = Record<string, ComponentType>;
