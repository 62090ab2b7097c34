export interface ActionSheet {
  title?: string;
  actions: string[];
  destructiveIndex?: number;
  cancelText: string;
  /** Not called for cancelling. */
  onChoose: (index: number) => void;
}
