const LABELS: Partial<Record<string, string>> = { east: 'E', south: 'S', west: 'W', midwest: 'MW' };

/** A region's name where there is no room for it. */
export const getRegionLabel = (name: string): string => LABELS[name] ?? name;
