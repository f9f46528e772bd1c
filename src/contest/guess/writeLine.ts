/** The goals that the home side is given, with their sign. */
export const writeLine = (line: number | null) => (line && line > 0 ? `+${line}` : String(line ?? ''));
