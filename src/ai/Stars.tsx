import { AssetImage } from '../kit/AssetImage';

/** How sure a model is, from 0 to 5. */
export const Stars = ({ level }: { level: number | null }) => (
  <span role="img" aria-label={`${level ?? 0}星`} className="flex">
    {[1, 2, 3, 4, 5].map(star =>
      star <= (level ?? 0) ? (
        <AssetImage key={star} name="match_info_star.png" width={16} tint="var(--color-brand)" />
      ) : (
        <AssetImage key={star} name="match_info_star_border.png" width={16} />
      ),
    )}
  </span>
);
