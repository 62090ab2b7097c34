import { isRecord } from './records';

type Tree = Record<string, unknown>;

/** Lays the layers over the target, member by member; a later layer wins. Layers stay as they are. */
export function mergeInto(target: Tree, ...layers: Tree[]): void {
  for (const layer of layers) {
    for (const [name, value] of Object.entries(layer)) {
      if (!isRecord(value)) {
        target[name] = value;
        continue;
      }
      const held = target[name];
      const branch: Tree = isRecord(held) ? held : {};
      target[name] = branch;
      mergeInto(branch, value);
    }
  }
}
