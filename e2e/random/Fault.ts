/** Something on the screen that a user would notice. */
export interface Fault {
  what: string;
  /** The classes around it, by which the code is found. */
  where: string;
  box: { x: number; y: number; width: number; height: number };
}
