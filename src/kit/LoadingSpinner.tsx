interface Props {
  size: number;
  /** Milliseconds in which the bright dot runs round the ring. */
  duration?: number;
  className?: string;
}

/** A ring of twelve dots in the colour of the text, with a bright one running round. */
export const LoadingSpinner = ({ size, duration = 1200, className = '' }: Props) => (
  <span className={`relative block ${className}`} style={{ width: size, height: size }}>
    {Array.from({ length: 12 }, (_, i) => (
      <i
        // biome-ignore lint/suspicious/noArrayIndexKey: the dots never change
        key={i}
        className="absolute inset-[44%] rounded-full bg-current"
        style={{
          // Without motion the ring still looks like one that turns.
          opacity: (i + 1) / 12,
          transform: `rotate(${i * 30}deg) translateY(${-size * 0.4}px)`,
          animation: `fade-dot ${duration}ms ${((i - 12) * duration) / 12}ms infinite`,
        }}
      />
    ))}
  </span>
);
