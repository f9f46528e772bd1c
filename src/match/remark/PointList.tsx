interface Props {
  lines: readonly string[];
  title?: string;
}

/** Points one below the other. Empty lines are left out, and with no line at all the title, too. */
export const PointList = ({ lines, title }: Props) =>
  lines.some(Boolean) && (
    <div>
      {title && <h3 className="mb-8 font-medium text-14">{title}</h3>}
      {lines.filter(Boolean).map((line, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a text may come twice
        <Point key={i} text={line} />
      ))}
    </div>
  );

/** A point of a report. The spaces that come with Chinese texts go, and its own line breaks stay. */
export const Point = ({ text }: { text: string }) => (
  <p className="relative mb-4 wrap-anywhere whitespace-pre-line pl-13 text-justify text-[#444444] text-14 leading-[1.6] tracking-[0.4px]">
    <i className="absolute top-9 left-3 size-4 rounded-full bg-brand" />
    {text.replaceAll(' ', '').trim()}
  </p>
);
