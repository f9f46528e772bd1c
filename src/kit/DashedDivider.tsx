/** A dashed line that starts and ends with a dash. Classes give its height and colour. */
export const DashedDivider = ({ className = 'h-1 text-line' }: { className?: string }) => (
  <div className={`overflow-clip ${className}`}>
    {/* Each dash stands in the middle of its tile, so the outer tiles begin and end beside the line. */}
    <div className="-mx-4 h-full bg-[linear-gradient(90deg,transparent_25%,currentColor_25%_75%,transparent_75%)] bg-size-[16px_100%] [background-repeat:space]" />
  </div>
);
