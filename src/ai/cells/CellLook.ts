export interface CellLook {
  /** The model that says it. */
  code: string;
  className?: string;
  /** Told of each tap that leads on. */
  onTap?: () => void;
}
