/** A minute whose mark blinks. */
export const RunningMinute = ({ minute }: { minute: string }) => (
  <span className="text-12">
    {minute}
    <span className="animate-blink">'</span>
  </span>
);
