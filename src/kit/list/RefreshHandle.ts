export type RowKey = string | number;

/** What a controller holds of its list: it refreshes the list as if the user had pulled it down. */
export class RefreshHandle {
  /** Set by the list while it is on screen. */
  pull: (() => Promise<void>) | null = null;
  /** Goes back to the first row; set in the same way. */
  toStart: (() => void) | null = null;

  /** Where the list stood, for when it is shown again. */
  scrollTop = 0;
  readonly heights = new Map<RowKey, number>();

  /** `load` runs when there is no list to be pulled. With `keepsPlace`, the list is not brought to its start for that. */
  constructor(
    readonly load: () => Promise<unknown>,
    readonly keepsPlace = false,
  ) {}

  /** Lets other rows than before start with the first, also where the list is not on screen. */
  showStart() {
    if (this.toStart) this.toStart();
    else this.scrollTop = 0;
  }

  /** Resolves when the load has ended. */
  async refresh() {
    await (this.pull ?? this.load)();
  }
}
