import { AssetImage } from './AssetImage';

/** How sure a recommendation is, from 0 to 5. */
export const Stars = ({ level, width = 16 }: { level: number | null; width?: number }) => (
  <span role="img" aria-label={`${level ?? 0}星`} className="flex shrink-0">
    {[1, 2, 3, 4, 5].map(star =>
      star <= (level ?? 0) ? (
        <AssetImage key={star} name="match_info_star.png" width={width} tint="var(--color-brand)" />
      ) : (
        <AssetImage key={star} name="match_info_star_border.png" width={width} />
      ),
    )}
  </span>
);
