export type RowKey = string | number;

/** What a controller holds of its list: it refreshes the list as if the user had pulled it down. */
export class RefreshHandle {
  /** Set by the list while it is on screen. */
  pull: (() => Promise<void>) | null = null;
  /** Goes back to the first row, for other rows than before; set in the same way. */
  showStart: (() => void) | null = null;

  /** Where the list stood, for when it is shown again. */
  scrollTop = 0;
  readonly heights = new Map<RowKey, number>();

  /** `load` runs when there is no list to be pulled. */
  constructor(readonly load: () => Promise<unknown>) {}

  /** Resolves when the load has ended. */
  async refresh() {
    await (this.pull ?? this.load)();
  }
}
