type Tree = Record<string, unknown>;

const isTree = (value: unknown): value is Tree =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays the layers over the target, member by member; a later layer wins. Layers stay as they are. */
export function mergeInto(target: Tree, ...layers: Tree[]): void {
  for (const layer of layers) {
    for (const [name, value] of Object.entries(layer)) {
      if (!isTree(value)) {
        target[name] = value;
        continue;
      }
      const held = target[name];
      const branch: Tree = isTree(held) ? held : {};
      target[name] = branch;
      mergeInto(branch, value);
    }
  }
}
