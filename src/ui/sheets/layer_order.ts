interface OpenLayer {
  id: string;
  owner?: string;
}

/** Which layers stand open, the last of them on top. */
export class LayerOrder {
  private layers: readonly OpenLayer[] = [];
  private readonly followers = new Set<() => void>();

  readonly follow = (tell: () => void) => {
    this.followers.add(tell);
    return () => void this.followers.delete(tell);
  };

  /** On top of all others, until the function that it returns is called. */
  add(layer: OpenLayer): () => void {
    this.change([...this.layers, layer]);
    return () => this.change(this.layers.filter((other) => other !== layer));
  }

  /** Whether any lies above the given one, and above the owner's last. */
  isCovered(id?: string, owner?: string): boolean {
    const top = this.layers.at(-1);
    return !!top && top.id !== id && (!owner || top.owner !== owner);
  }

  private change(layers: readonly OpenLayer[]): void {
    this.layers = layers;
    for (const tell of this.followers) tell();
  }
}
