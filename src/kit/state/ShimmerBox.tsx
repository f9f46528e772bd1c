/** A grey box in a `Skeleton`. Classes give its size and shape; it gives way where there is no room. */
export const ShimmerBox = ({ className }: { className: string }) => <div className={`bg-line ${className}`} />;
