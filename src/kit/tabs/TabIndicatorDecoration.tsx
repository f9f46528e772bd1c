interface Props {
  /** How far the middle of the line lies above the end of the tab. */
  indicatorBottom?: number;
  /** Without its round ends, which add the thickness. */
  indicatorWidth?: number;
  thickness?: number;
  color?: string;
}

/** The short line under the selected tab. */
export const TabIndicatorDecoration = ({
  indicatorBottom = 3,
  indicatorWidth = 16,
  thickness = 3,
  color = 'var(--color-brand)',
}: Props) => (
  <i
    className="absolute left-1/2 -translate-x-1/2 rounded-full"
    style={{
      bottom: indicatorBottom - thickness / 2,
      width: indicatorWidth + thickness,
      height: thickness,
      background: color,
    }}
  />
);
